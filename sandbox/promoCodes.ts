import type { PromoCode } from './seeds/promotions.ts';
import { state } from './state.ts';

export const findPromoCode = (code: string | null | undefined): PromoCode | undefined =>
  state.promoCodes.find((one) => one.code === code?.trim().toUpperCase());

/** What a promo code is worth to a new user: a discount on the first payment. */
export function grantPromoToken(accountId: number, { amount }: PromoCode): void {
  const number = 900 + state.promoTokens.length;
  const expiry = new Date();
  expiry.setMonth(expiry.getMonth() + 3);
  state.promoTokens.push({
    accountId,
    active: true,
    promoTag: 'viral_loop',
    promoName: 'viral_loop',
    amount: { ...amount },
    promoId: 1,
    userPromotionId: number,
    status: 'REDEEMABLE',
    discountOn: 'AMOUNT',
    discountFor: 'FIRST_PAYMENT',
    frequency: 'ALL',
    expirationDate: expiry.toISOString().slice(0, 10),
    request: {},
    sharingRequest: null,
  });
}
