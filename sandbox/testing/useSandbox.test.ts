import { describe, expect, it, vi } from 'vitest';
import { umsClient } from '@/services/clients';
import { fetchUms } from '@/services/fetchers';
import { getAuthorizationToken, session } from '@/services/session';
import { useSandbox } from './useSandbox.ts';

const sandbox = useSandbox();
const INFO = '/mv-ums/ums/getUserInfo';

describe('the test harness', () => {
  it('signs in for both kinds of API clients, and records the requests', async () => {
    const token = await sandbox.signIn('owner@mivelo.test');
    expect(await umsClient.get('getUserInfo', token)).toMatchObject({ email: 'owner@mivelo.test' });
    expect(await fetchUms('/getUserInfo')).toMatchObject({ email: 'owner@mivelo.test' });
    expect(sandbox.requests(INFO)).toMatchObject([
      { method: 'GET', headers: { authorization: `Bearer ${token}` } },
      { method: 'GET', headers: { authorization: `Bearer ${token}` } },
    ]);
  });

  it('starts every test signed out, with fresh data and empty storage', async () => {
    expect(session.token).toBe('');
    expect(await getAuthorizationToken()).toBe('');
    expect(sandbox.requests()).toEqual([]);
  });

  it('drops a request and its retry like a lost connection', async () => {
    sandbox.fault({ path: INFO, drop: true });
    await expect(fetch(INFO)).rejects.toThrow(new TypeError('Failed to fetch'));
    await expect(fetch(INFO)).rejects.toThrow(TypeError);
    expect((await fetch(INFO)).status).toBe(401);
  });

  it('delays a response by the fake clock', async () => {
    vi.useFakeTimers();
    sandbox.fault({ path: INFO, delay: 5000, status: 503, body: { message: 'busy' } });
    const settled = vi.fn();
    const reply = fetch(INFO).finally(settled);
    await vi.advanceTimersByTimeAsync(4999);
    expect(settled).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
    expect((await reply).status).toBe(503);
  });

  it('keeps storage working with fake timers', async () => {
    vi.useFakeTimers();
    const token = await sandbox.signIn('member@mivelo.test');
    expect(await session.stored()).toEqual({ token });
  });

  it('rejects a request that its caller aborts', async () => {
    vi.useFakeTimers();
    sandbox.fault({ path: INFO, delay: 60_000 });
    const failure = expect(fetchUms('/getUserInfo')).rejects.toMatchObject({ name: 'AbortError' });
    await vi.advanceTimersByTimeAsync(8000);
    await failure;
  });
});
