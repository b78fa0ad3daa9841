import { currencyOf, money } from './money/money.ts';
import type { Account } from './seeds/accounts.ts';
import { newPromoToken } from './seeds/newPromoToken.ts';
import type { PromoCode } from './seeds/promotions.ts';
import { fullName } from './shapes/people.ts';
import { state } from './state.ts';
import { newId } from './world/newId.ts';

/** Reward for an invited friend and for the user who invited them, in cents. */
export const REFERRAL_REWARD = 250;

/** Referral code of a user. The app greets friends with the name before the dash. */
export const referralCodeOf = ({ id, name }: Account): string =>
  `${name
    .normalize('NFD')
    .replace(/[^a-z]/gi, '')
    .toUpperCase()}-${id % 1000}`;

/** Finds a promo code or a referral code. The amount is the same number in every market's currency. */
export function findPromoCode(
  promoCode: string | null | undefined,
  marketCountry: string | null | undefined,
): PromoCode | undefined {
  const code = promoCode?.trim().toUpperCase();
  const currency = currencyOf({ marketCountry: marketCountry?.toUpperCase() ?? '' });
  const referrer = state.accounts.find((account) => referralCodeOf(account) === code);
  if (code && referrer) {
    const amount = money(REFERRAL_REWARD, currency);
    return { code, amount, promoCodeType: 'VANITY_CODE', referrerId: referrer.id };
  }
  const promo = state.promoCodes.find((one) => one.code === code);
  return promo && { ...promo, amount: { ...promo.amount, currency } };
}

/** Gives a new user the discount of a promo code. Also records who invited the user. */
export function grantPromoToken(accountId: number, { amount, referrerId }: PromoCode): void {
  const referrer = state.accounts.find(({ id }) => id === referrerId);
  if (referrer) state.referrals.push({ referrerId: referrer.id, accountId });
  state.promoTokens.push(
    newPromoToken({
      accountId,
      userPromotionId: newId(),
      promoTag: 'viral_loop',
      amount: { ...amount },
      referrerFullName: referrer ? fullName(referrer) : null,
    }),
  );
}
