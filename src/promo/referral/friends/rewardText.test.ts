import { beforeAll, expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { ActivatedUser } from '@/services/referral';
import { rewardText } from './rewardText';

const friend: ActivatedUser = { id: 1, name: 'Ana', surname: 'Sol', trust: 50 };

beforeAll(() => LanguageStore.init('en'));

it.each([
  ['2026-03-14T01:00:00', 'in 3 days'],
  ['2026-03-11T21:00:00', 'in 1 day'],
  ['2026-03-11T14:00:00', 'in 1 day'],
  ['2026-03-11', 'in 1 day'],
  ['2026-03-10T23:00:00', 'today'],
  ['2026-03-10', 'today'],
  ['2026-03-08T20:00:00', 'today'],
])('tells on 10 March at 20:00 when a reward of %s is due', (activationDate, when) => {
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
