import type { Account } from '../seeds/accounts.ts';
import type { Group } from '../seeds/groups.ts';
import type { PromoToken } from '../seeds/promotions.ts';
import { centsOf } from './money.ts';
import { paymentKindOf, reservedTokens, usableTokens } from './promoTokens.ts';
import { applyOfferPrice } from './secondGroup.ts';
import { hasFeature } from './storeFeatures.ts';

interface SharePrice {
  price: number;
  fee: number;
  discount: number;
  feeDiscount: number;
  tokens: PromoToken[];
}

/** Minimum card charge in cents. Fully discounted shares charge nothing. */
const MIN_CHARGE = 50;

export const feeOf = ({ id }: Pick<Account, 'id'>, { fee }: Pick<Group, 'fee'>): number =>
  hasFeature(id, 'NO_FEE') ? 0 : fee;

/** Current price of a share in cents. Skips discounts that would leave less than the minimum charge. */
export function priceShare(person: Pick<Account, 'id'>, group: Group): SharePrice {
  const { price } = group;
  const fee = feeOf(person, group);
  const reserved = reservedTokens(person, group);
  const available = reserved.length ? reserved : usableTokens(person, paymentKindOf(person, group), group);
  const tokens = applyOfferPrice(available, { price, fee });
  const priceToken = tokens.find(({ discountOn }) => discountOn === 'AMOUNT');
  const feeToken = fee ? tokens.find(({ discountOn }) => discountOn === 'FEE') : undefined;

  const choices = [[priceToken, feeToken], [priceToken], [undefined, feeToken], []].map(
    ([chosenPriceToken, chosenFeeToken]) => ({
      price,
      fee,
      discount: chosenPriceToken ? Math.min(price, centsOf(chosenPriceToken.amount)) : 0,
      feeDiscount: chosenFeeToken ? Math.min(fee, centsOf(chosenFeeToken.amount)) : 0,
      tokens: [chosenPriceToken, chosenFeeToken].filter((one) => one !== undefined),
    }),
  );
  const canBeCharged = (choice: SharePrice) => totalOf(choice) === 0 || totalOf(choice) >= MIN_CHARGE;
  return choices.find(canBeCharged) ?? { price, fee, discount: 0, feeDiscount: 0, tokens: [] };
}

export const totalOf = ({ price, fee, discount, feeDiscount }: SharePrice): number =>
  price + fee - discount - feeDiscount;
