import type { Account } from '../seeds/accounts.ts';
import type { Group } from '../seeds/groups.ts';
import { newPromoToken } from '../seeds/newPromoToken.ts';
import type { PromoToken } from '../seeds/promotions.ts';
import { inDays } from '../seeds/time.ts';
import { state } from '../state.ts';
import { newId } from '../world/newId.ts';
import { money } from './money.ts';

const TAG = 'cross_selling_promo_joiner';

/** What is left to pay of a month in the second group, in cents. */
const LEFT = 99;

type Person = Pick<Account, 'id'>;

const isOffer = ({ promoTag }: PromoToken): boolean => promoTag === TAG;

/** What it takes off depends on the share that it pays: nobody can say before. */
export const hasAmount = (token: PromoToken): boolean => !isOffer(token) || !token.active;

/** The share that somebody has to pay, and by when, to get the second group at its price. */
export const pendingSecondGroup = ({ id }: Person) =>
  state.secondGroups.find(
    (one) =>
      one.accountId === id &&
      Date.parse(one.expiresAt) > Date.now() &&
      state.memberships.some(
        ({ accountId, groupId, status }) =>
          accountId === id && groupId === one.groupId && status === 'inside',
      ),
  );

/** Paid in time, the share turns what was offered into a promotion to use. */
export function earnSecondGroup(person: Person, group: Pick<Group, 'id'>): void {
  const offer = pendingSecondGroup(person);
  if (offer?.groupId !== group.id) return;
  state.secondGroups = state.secondGroups.filter((one) => one !== offer);
  // Its price is promised for the next group, whatever coupon is older.
  state.promoTokens.unshift(
    newPromoToken({
      accountId: person.id,
      userPromotionId: newId(),
      promoTag: TAG,
      amount: money(LEFT, 'EUR'),
      frequency: 'MONTHLY',
      expirationDate: inDays(1),
    }),
  );
}

/** The offer is a price, whatever the share costs: it takes off all that is above, of the price first, then of the fee. */
export function sizedFor(tokens: PromoToken[], { price, fee }: Pick<Group, 'price' | 'fee'>): PromoToken[] {
  const offer = tokens.find(isOffer);
  if (!offer) return tokens;
  const above = Math.max(0, price + fee - LEFT);
  const offPrice = Math.min(price, above);
  const part = (discountOn: PromoToken['discountOn'], cents: number) =>
    cents > 0 ? [{ ...offer, discountOn, amount: money(cents, offer.amount.currency) }] : [];
  return [...part('AMOUNT', offPrice), ...part('FEE', above - offPrice)];
}

/** Whoever asks for no price is told of no discount. */
export const withoutOffer = (tokens: PromoToken[]): PromoToken[] => tokens.filter((one) => !isOffer(one));
