import { beforeEach, describe, expect, it } from 'vitest';
import { SecureStorage } from '@/device/secureStorage';
import { session } from '@/services/session';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { AuthStore } from './AuthStore';

useSandbox();

beforeEach(() => {
  AuthStore.reset();
});

describe('The session store', () => {
  it.each([
    ['{"token":"abc"}', 'SUCCESS', 'abc'],
    ['{"token":""}', 'SUCCESS', ''],
    ['{"token":5}', 'SUCCESS', ''],
    ['{"token":', 'ERROR', ''],
    ['null', 'ERROR', ''],
  ])('takes up the stored %s', async (value, status, token) => {
    await SecureStorage.set({ key: 'AuthStore', value });
    await AuthStore.init();
    expect([AuthStore.status, AuthStore.token, session.token]).toEqual([status, token, token]);
  });

  it('finds a guest where nothing is stored', async () => {
    await AuthStore.init();
    expect(AuthStore.status).toBe('ERROR');
  });

  it('has one token with the session, keeps it for the next start and forgets it at once', async () => {
    AuthStore.set('token', 'abc');
    expect(session.token).toBe('abc');
    await AuthStore.toStorage();
    expect(await session.stored()).toEqual({ token: 'abc' });
    AuthStore.reset();
    expect([AuthStore.status, session.token]).toEqual(['PENDING', '']);
    await AuthStore.init();
    expect(AuthStore.status).toBe('ERROR');
  });
});
