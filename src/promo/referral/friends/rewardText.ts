import { translate } from '@/i18n/Translate';
import { expiryTime } from '@/kit/countdown';
import { Money } from '@/lib/Money';
import type { ActivatedUser } from '@/services/referral';

const DAY = 24 * 60 * 60 * 1000;

/**
 * State of the reward for a friend, shown below the friend's name. Empty if the state is unknown, or if the
 * service omits the amount or date.
 */
export function rewardText({ promoStatus = 'PENDING', amount, activationDate }: ActivatedUser): string {
  if (promoStatus === 'PENDING' || promoStatus === 'REFUNDED')
    return translate(`ReferralActivated.${promoStatus}`);
  if (!amount) return '';
  const values = { amount: Money.toString(amount) };
  if (promoStatus === 'EARNED') return translate('ReferralActivated.EARNED', values);
  const end = promoStatus === 'REDEEMABLE' ? expiryTime(activationDate) : undefined;
  if (end === undefined) return '';
  // Less than a day ahead can still be tomorrow.
  const isLater = end > new Date().setHours(23, 59, 59, 999);
  const days = isLater ? Math.max(1, Math.trunc((end - Date.now()) / DAY)) : 0;
  const name = { 0: 'today', 1: 'tomorrow' }[days] as 'today' | 'tomorrow' | undefined;
  return translate(`ReferralActivated.${name ?? 'REDEEMABLE'}`, { ...values, days });
}
