import { beforeEach, describe, expect, it, vi } from 'vitest';
import { SecureStorage } from '@/device/secureStorage';
import { msUntilTokenExpiry, session, subjectOf } from './session';

/** A token with the given text as claims, valid or not. */
const createToken = (claims: string) =>
  `head.${btoa(String.fromCharCode(...new TextEncoder().encode(claims)))}.sign`;

describe('a token', () => {
  it.each([
    ['{"sub":42}', '42'],
    ['{"sub":"é-~~~>>>???"}', 'é-~~~>>>???'],
    ['{"sub":""}', undefined],
    ['{"sub":{"id":42}}', undefined],
    ['{"sub":42', undefined],
    ['null', undefined],
  ])('with the claims %s belongs to %s', (claims, subject) => {
    const urlSafe = createToken(claims).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
    expect(subjectOf(urlSafe)).toBe(subject);
  });

  it('has an expiry; an unreadable token counts as expired', () => {
    vi.setSystemTime(1_000_000);
    expect(msUntilTokenExpiry(createToken('{"exp":1600}'))).toBe(600_000);
    expect(['', 'x', 'a.b.c', createToken('{"exp":"soon"}')].map(msUntilTokenExpiry)).toEqual([0, 0, 0, 0]);
    vi.useRealTimers();
  });
});

describe('the session', () => {
  beforeEach(async () => {
    session.setToken('');
    await session.forget();
  });

  it('notifies listeners once per change, until they unsubscribe', () => {
    const listener = vi.fn();
    const stop = session.onChange(() => listener(session.token));
    for (const token of ['a', 'a', '']) session.setToken(token);
    stop();
    session.setToken('b');
    expect(listener.mock.calls).toEqual([['a'], ['']]);
  });

  it.each(['', 'null', '"text"', '{"token":'])('rejects the stored text %j', async (value) => {
    await SecureStorage.set({ key: 'AuthStore', value });
    await expect(session.stored()).rejects.toThrow();
  });

  it('uses the stored token only until the first sign-in', async () => {
    vi.resetModules();
    const sessionModule = await import('./session');
    await sessionModule.session.store({ token: 'stored' });
    expect(await sessionModule.getAuthorizationToken()).toBe('stored');
    sessionModule.session.setToken('new');
    sessionModule.session.setToken('');
    expect(await sessionModule.getAuthorizationToken()).toBe('');
  });

  it('returns the new token if the user signs in while the stored one is being read', async () => {
    vi.resetModules();
    const sessionModule = await import('./session');
    await sessionModule.session.store({ token: 'stored' });
    const token = sessionModule.getAuthorizationToken();
    sessionModule.session.setToken('new');
    expect(await token).toBe('new');
  });
});
