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
async function pass(seconds: number) {
  for (let second = 0; second < seconds; second += 1) {
    await vi.advanceTimersByTimeAsync(1000);
    await new Promise((done) => setImmediate(done));
  }
}

const raised = () => fetchUms('/getPublicConfigurations').catch((failure: unknown) => failure);
const value = () => umsClient.get('getPublicConfigurations');

it.each([
  ['thrown', raised, { status: 503 }],
  ['returned as a value', value, { status: 503 }],
  ['of a broken connection', value, { drop: true }],
])('calls back once the service responds again after a failure %s', async (_how, request, fault) => {
  sandbox.fault({ path, ...fault, times: 3 });
  stop = onServiceBack(await request(), callback);
  await pass(4);
  expect(callback).not.toHaveBeenCalled();
  await pass(60);
  expect(callback).toHaveBeenCalledOnce();
  const { length } = sandbox.requests(path);
  await pass(60);
  expect(sandbox.requests(path)).toHaveLength(length);
});

it('retries at once when the browser is back online, and not after it was cancelled', async () => {
  sandbox.fault({ path, status: 503 });
  const failure = await raised();
  stop = onServiceBack(failure, callback);
  const left = vi.fn();
  onServiceBack(failure, left)();
  window.dispatchEvent(new Event('online'));
  await vi.waitFor(() => expect(callback).toHaveBeenCalledOnce());
  expect(left).not.toHaveBeenCalled();
});

it.each([
  ['a refusal', { status: 403 }],
  ['a crash of the app', undefined],
])("doesn't retry after %s", async (_what, fault) => {
  if (fault) sandbox.fault({ path, ...fault });
  stop = onServiceBack(fault ? await raised() : new Error('crashed'), callback);
  const { length } = sandbox.requests(path);
  await pass(60);
  expect([callback.mock.calls, sandbox.requests(path).length]).toEqual([[], length]);
});

it.each([
  ['again once the service responds, until it has loaded', 503, 3],
  ['only once if the service refuses', 403, 1],
])('loads data %s', async (_how, status, loads) => {
  sandbox.fault({ path, status, times: 3 });
  const load = vi.fn(async () => !isError(await value()));
  stop = loadWithRetry(load, async () => true);
  await pass(120);
  // Between the loads, small requests check whether the service is back.
  expect(load.mock.calls.length).toBeLessThanOrEqual(loads);
  expect(await load.mock.results.at(-1)?.value).toBe(status === 503);
});
