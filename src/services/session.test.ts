import { beforeEach, describe, expect, it, vi } from 'vitest';
import { SecureStorage } from '@/device/secureStorage';
import { msUntilTokenExpiry, session, subjectOf } from './session';

/** A token whose claims are the given text, well-formed or not. */
const tokenOf = (claims: string) =>
  `head.${btoa(String.fromCharCode(...new TextEncoder().encode(claims)))}.sign`;

describe('a token', () => {
  it.each([
    ['{"sub":42}', '42'],
    ['{"sub":"é-~~~>>>???"}', 'é-~~~>>>???'],
    ['{"sub":""}', undefined],
    ['{"sub":{"id":42}}', undefined],
    ['{"sub":42', undefined],
    ['null', undefined],
  ])('with the claims %s speaks for %s', (claims, subject) => {
    const urlSafe = tokenOf(claims).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
    expect(subjectOf(urlSafe)).toBe(subject);
  });

  it('says when it expires; one that can not be read has expired', () => {
    vi.setSystemTime(1_000_000);
    expect(msUntilTokenExpiry(tokenOf('{"exp":1600}'))).toBe(600_000);
    expect(['', 'x', 'a.b.c', tokenOf('{"exp":"soon"}')].map(msUntilTokenExpiry)).toEqual([0, 0, 0, 0]);
    vi.useRealTimers();
  });
});

describe('the session', () => {
  beforeEach(async () => {
    session.hold('');
    await session.forget();
  });

  it('tells once of every change, until nobody listens', () => {
    const heard = vi.fn();
    const stop = session.onChange(() => heard(session.token));
    for (const token of ['a', 'a', '']) session.hold(token);
    stop();
    session.hold('b');
    expect(heard.mock.calls).toEqual([['a'], ['']]);
  });

  it.each(['', 'null', '"text"', '{"token":'])('counts the stored text %j as no sign-in', async (value) => {
    await SecureStorage.set({ key: 'AuthStore', value });
    await expect(session.stored()).rejects.toThrow();
  });

  it('speaks through the stored token only until it has held one', async () => {
    vi.resetModules();
    const started = await import('./session');
    await started.session.store({ token: 'stored' });
    expect(await started.getAuthorizationToken()).toBe('stored');
    started.session.hold('new');
    started.session.hold('');
    expect(await started.getAuthorizationToken()).toBe('');
  });

  it('changes hands while the stored token is being read', async () => {
    vi.resetModules();
    const started = await import('./session');
    await started.session.store({ token: 'stored' });
    const asked = started.getAuthorizationToken();
    started.session.hold('new');
    expect(await asked).toBe('new');
  });
});
