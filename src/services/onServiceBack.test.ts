import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { isError } from './AppError';
import { umsClient } from './clients';
import { fetchUms } from './fetchers';
import { loadWithRetry, onServiceBack } from './onServiceBack';

const sandbox = useSandbox();
const path = '/mv-ums/ums/getPublicConfigurations';
const callback = vi.fn();
let stop = () => {};

beforeEach(() => {
  callback.mockClear();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => stop());

/** Advances the time in steps, because the sandbox responds asynchronously. */
async function advanceTime(seconds: number) {
  for (let second = 0; second < seconds; second += 1) {
    await vi.advanceTimersByTimeAsync(1000);
    await new Promise((done) => setImmediate(done));
  }
}

const requestByFetcher = () => fetchUms('/getPublicConfigurations').catch((failure: unknown) => failure);
const requestByClient = () => umsClient.get('getPublicConfigurations');

it.each([
  ['thrown', requestByFetcher, { status: 503 }],
  ['returned as a value', requestByClient, { status: 503 }],
  ['of a broken connection', requestByClient, { drop: true }],
])('calls back once the service responds again after a failure %s', async (_case, request, fault) => {
  sandbox.fault({ path, ...fault, times: 3 });
  stop = onServiceBack(await request(), callback);
  await advanceTime(4);
  expect(callback).not.toHaveBeenCalled();
  await advanceTime(60);
  expect(callback).toHaveBeenCalledOnce();
  const { length } = sandbox.requests(path);
  await advanceTime(60);
  expect(sandbox.requests(path)).toHaveLength(length);
});

it('retries at once when the browser is back online, and not after it was cancelled', async () => {
  sandbox.fault({ path, status: 503 });
  const failure = await requestByFetcher();
  stop = onServiceBack(failure, callback);
  const cancelledCallback = vi.fn();
  onServiceBack(failure, cancelledCallback)();
  window.dispatchEvent(new Event('online'));
  await vi.waitFor(() => expect(callback).toHaveBeenCalledOnce());
  expect(cancelledCallback).not.toHaveBeenCalled();
});

it.each([
  ['a refusal', { status: 403 }],
  ['a crash of the app', undefined],
])("doesn't retry after %s", async (_case, fault) => {
  if (fault) sandbox.fault({ path, ...fault });
  stop = onServiceBack(fault ? await requestByFetcher() : new Error('crashed'), callback);
  const { length } = sandbox.requests(path);
  await advanceTime(60);
  expect([callback.mock.calls, sandbox.requests(path).length]).toEqual([[], length]);
});

it.each([
  ['again once the service responds, until it has loaded', 503, 3],
  ['only once if the service refuses', 403, 1],
])('loads data %s', async (_case, status, loads) => {
  sandbox.fault({ path, status, times: 3 });
  const load = vi.fn(async () => !isError(await requestByClient()));
  stop = loadWithRetry(load, async () => true);
  await advanceTime(120);
  // Between the loads, small requests check whether the service is back.
  expect(load.mock.calls.length).toBeLessThanOrEqual(loads);
  expect(await load.mock.results.at(-1)?.value).toBe(status === 503);
});
