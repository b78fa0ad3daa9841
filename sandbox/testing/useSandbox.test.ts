import { describe, expect, it, vi } from 'vitest';
import { umsClient } from '@/services/clients';
import { fetchUms } from '@/services/fetchers';
import { getAuthorizationToken, session } from '@/services/session';
import { useSandbox } from './useSandbox.ts';

const sandbox = useSandbox();
const USER_INFO_PATH = '/mv-ums/ums/getUserInfo';

describe('the test harness', () => {
  it('signs in for both kinds of API clients, and records the requests', async () => {
    const token = await sandbox.signIn('owner@mivelo.test');
    expect(await umsClient.get('getUserInfo', token)).toMatchObject({ email: 'owner@mivelo.test' });
    expect(await fetchUms('/getUserInfo')).toMatchObject({ email: 'owner@mivelo.test' });
    expect(sandbox.requests(USER_INFO_PATH)).toMatchObject([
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
    sandbox.fault({ path: USER_INFO_PATH, drop: true });
    await expect(fetch(USER_INFO_PATH)).rejects.toThrow(new TypeError('Failed to fetch'));
    await expect(fetch(USER_INFO_PATH)).rejects.toThrow(TypeError);
    expect((await fetch(USER_INFO_PATH)).status).toBe(401);
  });

  it('delays a response by the fake clock', async () => {
    vi.useFakeTimers();
    sandbox.fault({ path: USER_INFO_PATH, delay: 5000, status: 503, body: { message: 'busy' } });
    const onSettled = vi.fn();
    const response = fetch(USER_INFO_PATH).finally(onSettled);
    await vi.advanceTimersByTimeAsync(4999);
    expect(onSettled).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
    expect((await response).status).toBe(503);
  });

  it('keeps storage working with fake timers', async () => {
    vi.useFakeTimers();
    const token = await sandbox.signIn('member@mivelo.test');
    expect(await session.stored()).toEqual({ token });
  });

  it('rejects a request that its caller aborts', async () => {
    vi.useFakeTimers();
    sandbox.fault({ path: USER_INFO_PATH, delay: 60_000 });
    const failure = expect(fetchUms('/getUserInfo')).rejects.toMatchObject({ name: 'AbortError' });
    await vi.advanceTimersByTimeAsync(8000);
    await failure;
  });
});
