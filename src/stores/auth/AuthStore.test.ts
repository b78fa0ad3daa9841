import { beforeEach, describe, expect, it } from 'vitest';
import { SecureStorage } from '@/device/secureStorage';
import { session } from '@/services/session';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { AuthStore } from './AuthStore';

useSandbox();

beforeEach(() => {
  AuthStore.reset();
});

describe('AuthStore', () => {
  it.each([
    ['{"token":"abc"}', 'SUCCESS', 'abc'],
    ['{"token":""}', 'SUCCESS', ''],
    ['{"token":5}', 'SUCCESS', ''],
    ['{"token":', 'ERROR', ''],
    ['null', 'ERROR', ''],
  ])('restores the stored %s', async (value, status, token) => {
    await SecureStorage.set({ key: 'AuthStore', value });
    await AuthStore.init();
    expect([AuthStore.status, AuthStore.token, session.token]).toEqual([status, token, token]);
  });

  it('has the status ERROR when nothing is stored', async () => {
    await AuthStore.init();
    expect(AuthStore.status).toBe('ERROR');
  });

  it('shares its token with the session, stores it, and removes it at once when the user signs out', async () => {
    AuthStore.set('token', 'abc');
    expect(session.token).toBe('abc');
    await AuthStore.toStorage();
    expect(await session.stored()).toEqual({ token: 'abc' });
    session.hasSignedOut = true;
    AuthStore.reset();
    expect([AuthStore.status, session.token]).toEqual(['PENDING', '']);
    await AuthStore.init();
    expect(AuthStore.status).toBe('ERROR');
  });
});
