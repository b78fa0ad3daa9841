import { translate } from '@/i18n/Translate';
import { Money } from '@/lib/Money';
import type { ActivatedUser } from '@/services/referral';

const DAY = 24 * 60 * 60 * 1000;

/** What has become of the reward for a friend, to stand after the name. */
export function rewardText({ promoStatus, amount, activationDate }: ActivatedUser): string {
  const values = { amount: amount ? Money.toString(amount) : '' };
  if (promoStatus !== 'REDEEMABLE') return translate(`ReferralActivated.${promoStatus ?? 'PENDING'}`, values);
  const left = Date.parse(activationDate ?? '') - Date.now();
  const days = Math.max(0, Math.trunc(left / DAY) || 0);
  const name = { 0: 'today', 1: 'tomorrow' }[days] as 'today' | 'tomorrow' | undefined;
  return translate(`ReferralActivated.${name ?? promoStatus}`, { ...values, days });
}
