import { describe, expect, it, vi } from 'vitest';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { failureKind, isError } from './AppError';
import { umsClient } from './clients';
import { fetchUms } from './fetchers';
import { legacyFetch } from './legacyFetch';
import { onSessionRefused } from './request';
import { session } from './session';

const sandbox = useSandbox();
const INFO = '/mv-ums/ums/getUserInfo';
const FUNNEL = '/mv-ums/ums/updateFunnel';

const refusalListener = vi.fn();

/** The kind of failure, whether the call throws or returns it. */
async function outcomeOf(call: Promise<unknown>): Promise<unknown> {
  try {
    const response = await call;
    return isError(response) ? failureKind(response) : 'answered';
  } catch (failure) {
    return failureKind(failure);
  }
}

const requestApis = [
  ['client', () => umsClient.get('getUserInfo'), 30_000],
  ['fetcher', () => fetchUms('/getUserInfo'), 8000],
  ['older helper', () => legacyFetch.ums('getUserInfo'), 30_000],
] as const;

describe.each(requestApis)('a read request through the %s', (_api, send, limit) => {
  it(`ends after ${limit} ms`, async () => {
    await sandbox.signIn('owner@mivelo.test');
    vi.useFakeTimers();
    sandbox.fault({ path: INFO, delay: 60_000 });
    const settled = vi.fn();
    const outcome = outcomeOf(send()).finally(settled);
    await vi.advanceTimersByTimeAsync(limit - 1);
    expect(settled).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
    expect(await outcome).toBe('unanswered');
  });

  it('is retried once when the connection breaks', async () => {
    await sandbox.signIn('owner@mivelo.test');
    sandbox.state.faults.push({ path: INFO, drop: true, isToRepeat: true, times: 1 });
    expect(await outcomeOf(send())).toBe('answered');
    expect(sandbox.requests(INFO)).toHaveLength(2);
    sandbox.fault({ path: INFO, drop: true });
    expect(await outcomeOf(send())).toBe('unanswered');
  });

  it('has no answer if a firewall sends a page of its own with status 200', async () => {
    await sandbox.signIn('owner@mivelo.test');
    sandbox.fault({ path: INFO, status: 200, body: '<!DOCTYPE html><title>Pardon our interruption</title>' });
    expect(await outcomeOf(send())).toBe('unanswered');
  });

  it.each([
    [401, 'unauthorised', 1],
    [403, 'unauthorised', 1],
    [404, 'refused', 0],
  ])('that fails with %i is %s', async (status, kind, calls) => {
    await sandbox.signIn('owner@mivelo.test');
    refusalListener.mockClear();
    const stop = onSessionRefused(refusalListener);
    sandbox.fault({ path: INFO, status });
    expect(await outcomeOf(send())).toBe(kind);
    expect(refusalListener).toHaveBeenCalledTimes(calls);
    stop();
  });

  it('returns nothing to another user', async () => {
    await sandbox.signIn('owner@mivelo.test');
    sandbox.fault({ path: INFO, delay: 50 });
    const outcome = outcomeOf(send());
    await vi.waitFor(() => expect(sandbox.requests(INFO)).toHaveLength(1));
    await sandbox.signIn('member@mivelo.test');
    expect(await outcome).toBe('overtaken');
  });
});

describe('a 401 of one service', () => {
  it.each([
    ['is an ordinary refusal if the others accept the token', undefined, 'refused', 0],
    ['ends the session if the user record is refused too', 401, 'unauthorised', 2],
    ['keeps the session if the user record has no response', 503, 'refused', 0],
  ])('%s', async (_case, status, kind, calls) => {
    await sandbox.signIn('owner@mivelo.test');
    refusalListener.mockClear();
    const stop = onSessionRefused(refusalListener);
    sandbox.fault({ path: FUNNEL, status: 401 });
    if (status) sandbox.fault({ path: INFO, status });
    expect(await outcomeOf(umsClient.post('/updateFunnel', {}))).toBe(kind);
    expect(refusalListener).toHaveBeenCalledTimes(calls);
    expect(sandbox.requests(INFO)).toHaveLength(1);
    stop();
  });
});

describe('a change', () => {
  it.each([
    ['a record', { column: 'x' }, 30_000],
    ['a file', new FormData(), 120_000],
  ])('that sends %s waits long enough for it, and is never retried', async (_case, body, limit) => {
    await sandbox.signIn('owner@mivelo.test');
    vi.useFakeTimers();
    sandbox.fault({ path: FUNNEL, delay: 600_000 });
    const settled = vi.fn();
    void umsClient.post('/updateFunnel', body).then(settled);
    await vi.advanceTimersByTimeAsync(limit - 1);
    expect(settled).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
    expect(settled).toHaveBeenCalledWith(expect.objectContaining({ code: 'ECONNABORTED' }));
    expect(sandbox.requests(FUNNEL)).toHaveLength(1);
  });

  it('reaches the service even after the user has signed out', async () => {
    await sandbox.signIn('owner@mivelo.test');
    sandbox.fault({ path: FUNNEL, delay: 150 });
    const outcome = outcomeOf(umsClient.post('/updateFunnel', { column: 'left' }));
    await vi.waitFor(() => expect(sandbox.requests(FUNNEL)).toHaveLength(1));
    session.setToken('');
    expect(await outcome).toBe('overtaken');
    await vi.waitFor(() => expect(sandbox.requests(FUNNEL)).toMatchObject([{ status: 200 }]));
  });
});

it('keeps the session when a guest is refused or an action is forbidden', async () => {
  const stop = onSessionRefused(refusalListener);
  refusalListener.mockClear();
  expect(await outcomeOf(umsClient.get('getUserInfo'))).toBe('refused');
  await sandbox.signIn('owner@mivelo.test');
  sandbox.fault({ path: FUNNEL, status: 403 });
  expect(await outcomeOf(umsClient.post('/updateFunnel', {}))).toBe('refused');
  expect(refusalListener).not.toHaveBeenCalled();
  stop();
});
