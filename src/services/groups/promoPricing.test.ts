import { describe, expect, it } from 'vitest';
import { Money } from '@/lib/Money';
import { PromoTag, type PromoToken, secondGroupTokens } from './PromoToken';
import {
  getApplicablePromoTokens,
  getDiscountedAmount,
  getDiscountedPostPrice,
  priceShare,
  type SharePrice,
  tokensForGroup,
} from './promoPricing';

const euros = (value: number) => new Money(value, 'EUR');

const price = (total: number, fee: number, frequency = 'monthly'): SharePrice => ({
  monthlyPrice: euros(total),
  feePrice: euros(fee),
  frequency,
});

const token = (
  discountOn: 'AMOUNT' | 'FEE',
  value: number,
  overrides: Partial<PromoToken> = {},
): PromoToken => ({
  active: true,
  promoTag: discountOn,
  amount: euros(value),
  discountOn,
  discountFor: 'ALL',
  frequency: 'MONTHLY',
  ...overrides,
});

const amountAndFeeTokens = (amount: number, fee: number) => [token('AMOUNT', amount), token('FEE', fee)];

describe('a price with promotions', () => {
  it.each([
    // total, fee, discount on the amount, discount on the fee, price to pay, discounts shown
    [5, 1, 2.5, 0.5, 2, ['FEE', 'AMOUNT']],
    [3, 0.5, 2.5, 0.5, 0, ['FEE', 'AMOUNT']],
    [3.5, 0.5, 2.75, 0.5, 0.75, ['AMOUNT']],
    [0.55, 0.05, 0.1, 0.05, 0.5, ['FEE']],
    [0.4, 0.1, 0.2, 0.05, 0.4, []],
    [10.5, 0.49, 10, 0.49, 0.5, ['AMOUNT']],
    [2.49, 0.99, 1.5, 0.99, 0, ['FEE', 'AMOUNT']],
  ])('of %f with a fee of %f, less %f and %f, is %f', (total, fee, offAmount, offFee, paid, lines) => {
    const sharePrice = price(total, fee);
    const tokens = amountAndFeeTokens(offAmount, offFee);
    const { total: result, discounts } = priceShare(sharePrice, tokens);
    expect(result).toEqual(euros(paid));
    expect(discounts.map((one) => one.token.promoTag)).toEqual(lines);
    expect(
      getApplicablePromoTokens({ totalAmount: sharePrice.monthlyPrice, fee: sharePrice.feePrice }, tokens),
    ).toEqual(discounts.map((one) => one.token));
    const discountCents = discounts.reduce((sum, one) => sum + Math.round(one.amount.value * 100), 0);
    expect(Math.round(total * 100) - discountCents).toBe(Math.round(paid * 100));
  });

  it.each([
    [5.99, 0.99, false, 0.99],
    [5.99, 0.99, true, 0.99],
    [0.8, 0.1, false, 0.8],
  ])('of %f with a fee of %f is reduced to the price of a second group', (total, fee, isFeeWaived, paid) => {
    const secondGroupPromo = {
      active: true,
      promoTag: PromoTag.CROSS_SELLING,
      amount: euros(0.99),
      frequency: 'MONTHLY',
    };
    const tokens = [...secondGroupTokens(secondGroupPromo), ...amountAndFeeTokens(1, 0.5)];
    expect(priceShare(price(total, fee), tokens, isFeeWaived).total).toEqual(euros(paid));
    expect(priceShare(price(60, 1, 'annual'), secondGroupTokens(secondGroupPromo)).discounts).toEqual([]);
  });

  it('excludes a waived fee and the discount on it', () => {
    const { total, discounts } = priceShare(price(3, 0.5), amountAndFeeTokens(1, 0.5), true);
    expect(total).toEqual(euros(1.5));
    expect(discounts.map((one) => one.token.promoTag)).toEqual(['AMOUNT']);
    expect(getDiscountedPostPrice(price(3, 0.5), [], true)).toEqual(euros(2.5));
  });

  it.each<[string, Partial<PromoToken>, boolean, number]>([
    ['for renewals does not reduce a first payment', { discountFor: 'RENEW' }, false, 5],
    ['for renewals reduces a renewal', { discountFor: 'RENEW' }, true, 4],
    ['for first payments does not reduce a renewal', { discountFor: 'FIRST_PAYMENT' }, true, 5],
    ['for another period is ignored', { frequency: 'ANNUAL' }, false, 5],
    ['for any period is applied', { frequency: 'ALL' }, false, 4],
    ['reserved by a request is ignored', { request: { sharingPostId: 7 } }, false, 5],
    ['in another currency is ignored', { amount: new Money(1, 'GBP') }, false, 5],
    ['that is used up is ignored', { active: false }, false, 5],
  ])('a token %s', (_case, overrides, isRenewal, paid) => {
    expect(getDiscountedPostPrice(price(5, 1), [token('AMOUNT', 1, overrides)], false, isRenewal)).toEqual(
      euros(paid),
    );
  });

  it('applies a token reserved by a request only to the group of that request', () => {
    const tokens = [token('AMOUNT', 2, { request: { sharingPostId: 7 }, discountFor: 'FIRST_PAYMENT' })];
    const paidFor = (group: number, isRenewal: boolean) =>
      getDiscountedPostPrice(price(5, 1), tokensForGroup(tokens, group), false, isRenewal).value;
    expect([paidFor(7, false), paidFor(7, true), paidFor(8, false)]).toEqual([3, 3, 5]);
  });

  it.each<[string, Partial<PromoToken>, number]>([
    ['is reserved for another group blocks the next', { request: { sharingPostId: 7 } }, 5],
    ['is for another period blocks the next', { frequency: 'ANNUAL' }, 5],
    ['is used up is skipped', { active: false }, 4],
    ['is for renewals is skipped for a first payment', { discountFor: 'RENEW' }, 4],
  ])('uses the first matching token: one that %s', (_case, overrides, paid) => {
    const tokens = [token('AMOUNT', 3, overrides), token('AMOUNT', 1)];
    expect(getDiscountedPostPrice(price(5, 1), tokensForGroup(tokens, 8))).toEqual(euros(paid));
  });

  it('throws if the discount has another currency', () => {
    expect(() => getDiscountedAmount(euros(5), new Money(1, 'GBP'))).toThrow('Currencies must be equal');
    expect(getDiscountedAmount(euros(1), euros(2))).toEqual(euros(0));
  });
});
