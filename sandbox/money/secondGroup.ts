import type { Account } from '../seeds/accounts.ts';
import type { Group } from '../seeds/groups.ts';
import { newPromoToken } from '../seeds/newPromoToken.ts';
import type { PromoToken } from '../seeds/promotions.ts';
import { inDays } from '../seeds/time.ts';
import { state } from '../state.ts';
import { newId } from '../world/newId.ts';
import { money } from './money.ts';

const TAG = 'cross_selling_promo_joiner';

/** Price of the first month in the second group, in cents. */
const OFFER_PRICE = 99;

type Person = Pick<Account, 'id'>;

const isOffer = ({ promoTag }: PromoToken): boolean => promoTag === TAG;

/** Whether the token's discount is known. That of an unused offer depends on the price of the share. */
export const hasAmount = (token: PromoToken): boolean => !isOffer(token) || !token.active;

/**
 * The open offer. Paying the share of `groupId` before `expiresAt` earns a cheaper month in a second group.
 */
export const pendingSecondGroup = ({ id }: Person) =>
  state.secondGroups.find(
    (offer) =>
      offer.accountId === id &&
      Date.parse(offer.expiresAt) > Date.now() &&
      state.memberships.some(
        ({ accountId, groupId, status }) =>
          accountId === id && groupId === offer.groupId && status === 'inside',
      ),
  );

/** Turns a pending offer into a promo token when the user pays their share of its group. */
export function earnSecondGroup(person: Person, group: Pick<Group, 'id'>): void {
  const offer = pendingSecondGroup(person);
  if (offer?.groupId !== group.id) return;
  state.secondGroups = state.secondGroups.filter((one) => one !== offer);
  // First in the list, so that it is used before older coupons.
  state.promoTokens.unshift(
    newPromoToken({
      accountId: person.id,
      userPromotionId: newId(),
      promoTag: TAG,
      amount: money(OFFER_PRICE, 'EUR'),
      frequency: 'MONTHLY',
      expirationDate: inDays(1),
    }),
  );
}

/**
 * Sets the offer's discount so that `OFFER_PRICE` remains to pay. Reduces the price first, then the fee. The
 * offer can't be combined with other tokens.
 */
export function applyOfferPrice(
  tokens: PromoToken[],
  { price, fee }: Pick<Group, 'price' | 'fee'>,
): PromoToken[] {
  const offer = tokens.find(isOffer);
  if (!offer) return tokens;
  const totalDiscount = Math.max(0, price + fee - OFFER_PRICE);
  const priceDiscount = Math.min(price, totalDiscount);
  const part = (discountOn: PromoToken['discountOn'], cents: number) =>
    cents > 0 ? [{ ...offer, discountOn, amount: money(cents, offer.amount.currency) }] : [];
  return [...part('AMOUNT', priceDiscount), ...part('FEE', totalDiscount - priceDiscount)];
}

/** Excludes the offer, whose discount is unknown without a price. */
export const withoutOffer = (tokens: PromoToken[]): PromoToken[] => tokens.filter((one) => !isOffer(one));
