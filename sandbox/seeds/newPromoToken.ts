/*
 * Fills in a complete discount record around the few fields a caller must supply.
 */
import type { PromoToken } from './promotions.ts';
import { inDays } from './time.ts';

/** Creates a discount that is valid for three months. `overrides` replaces the defaults. */
export function newPromoToken(
  overrides: Partial<PromoToken> & Pick<PromoToken, 'accountId' | 'userPromotionId' | 'promoTag' | 'amount'>,
): PromoToken {
  // The overrides are spread last, so they replace defaults, including promoName, which otherwise
  // repeats promoTag. The default expirationDate keeps only the first ten characters.
  return {
    active: true,
    promoName: overrides.promoTag,
    promoId: 1,
    status: 'ACTIVE',
    discountOn: 'AMOUNT',
    discountFor: 'FIRST_PAYMENT',
    frequency: 'ALL',
    expirationDate: inDays(90).slice(0, 10),
    request: {},
    sharingRequest: null,
    createdAt: new Date().toISOString(),
    updatedAt: null,
    referrerFullName: null,
    ...overrides,
  };
}
