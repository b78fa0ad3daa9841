import { newPromoToken, type PromoCode } from './seeds/promotions.ts';
import { state } from './state.ts';
import { newId } from './world/newId.ts';

export const findPromoCode = (code: string | null | undefined): PromoCode | undefined =>
  state.promoCodes.find((one) => one.code === code?.trim().toUpperCase());

/** What a promo code is worth to a new user: a discount on the first payment. */
export function grantPromoToken(accountId: number, { amount }: PromoCode): void {
  const token = { accountId, userPromotionId: newId(), promoTag: 'viral_loop', amount: { ...amount } };
  state.promoTokens.push(newPromoToken(token));
}
