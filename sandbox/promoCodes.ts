import { currencyOf, money } from './money/money.ts';
import type { Account } from './seeds/accounts.ts';
import { newPromoToken } from './seeds/newPromoToken.ts';
import type { PromoCode } from './seeds/promotions.ts';
import { fullName } from './shapes/people.ts';
import { state } from './state.ts';
import { newId } from './world/newId.ts';

/** What an invited friend gets, and whoever has invited one. */
export const REFERRAL_REWARD = 250;

/** Everybody has a code to invite friends with. What stands before the dash is the name by which friends are greeted. */
export const referralCodeOf = ({ id, name }: Account): string =>
  `${name
    .normalize('NFD')
    .replace(/[^a-z]/gi, '')
    .toUpperCase()}-${id % 1000}`;

/** A code is worth as much everywhere, in the money with which people pay where the new user lives. */
export function findPromoCode(
  given: string | null | undefined,
  marketCountry: string | null | undefined,
): PromoCode | undefined {
  const code = given?.trim().toUpperCase();
  const currency = currencyOf({ marketCountry: marketCountry?.toUpperCase() ?? '' });
  const friend = state.accounts.find((account) => referralCodeOf(account) === code);
  if (code && friend) {
    const amount = money(REFERRAL_REWARD, currency);
    return { code, amount, promoCodeType: 'VANITY_CODE', referrerId: friend.id };
  }
  const promo = state.promoCodes.find((one) => one.code === code);
  return promo && { ...promo, amount: { ...promo.amount, currency } };
}

/** What a promo code is worth to a new user: a discount on the first payment. */
export function grantPromoToken(accountId: number, { amount, referrerId }: PromoCode): void {
  const friend = state.accounts.find(({ id }) => id === referrerId);
  if (friend) state.referrals.push({ referrerId: friend.id, accountId });
  state.promoTokens.push(
    newPromoToken({
      accountId,
      userPromotionId: newId(),
      promoTag: 'viral_loop',
      amount: { ...amount },
      referrerFullName: friend ? fullName(friend) : null,
    }),
  );
}
