import { beforeAll, expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { ActivatedUser } from '@/services/referral';
import { rewardText } from './rewardText';

const HOUR = 60 * 60 * 1000;
const friend: ActivatedUser = { id: 1, name: 'Ana', surname: 'Sol', trust: 50 };

beforeAll(() => LanguageStore.init('en'));

it.each([
  [3 * 24 + 5, 'will make you earn €\u00a02.50 in 3 days'],
  [25, 'will make you earn €\u00a02.50 in 1 day'],
  [5, 'will make you earn €\u00a02.50 today'],
  [-48, 'will make you earn €\u00a02.50 today'],
])('describes a reward that is due in %d hours: %s', (hours, text) => {
  const activationDate = new Date(Date.now() + hours * HOUR + 1000).toISOString();
  const amount = { value: 2.5, currency: 'EUR' } as const;
  expect(rewardText({ ...friend, promoStatus: 'REDEEMABLE', activationDate, amount })).toBe(text);
});

it.each([
  ['2026-03-10', 'today'],
  ['2026-03-11', 'in 1 day'],
])('counts calendar days if the date has no time: %s', (activationDate, when) => {
  vi.useFakeTimers({ now: new Date('2026-03-10T20:00:00') });
  const amount = { value: 2.5, currency: 'EUR' } as const;
  const text = rewardText({ ...friend, promoStatus: 'REDEEMABLE', activationDate, amount });
  vi.useRealTimers();
  expect(text).toBe(`will make you earn €\u00a02.50 ${when}`);
});

it('mentions no reward if the service omits its status, amount or date, or sends a new status', () => {
  const amount = { value: 2.5, currency: 'EUR' } as const;
  expect(rewardText(friend)).toBe('has registered but has not joined a group yet');
  expect(rewardText({ ...friend, promoStatus: 'EARNED' })).toBe('');
  expect(rewardText({ ...friend, promoStatus: 'REDEEMABLE', amount })).toBe('');
  const revoked = { ...friend, promoStatus: 'REVOKED' as 'EARNED', activationDate: '2026-03-10', amount };
  expect(rewardText(revoked)).toBe('');
});
