import type { Account } from '../seeds/accounts.ts';
import type { Group } from '../seeds/groups.ts';
import type { PromoToken } from '../seeds/promotions.ts';
import { DAY } from '../seeds/time.ts';
import { state } from '../state.ts';
import { isFormerMember, isMember } from '../world/standing.ts';
import { centsOf, money } from './money.ts';

type Person = Pick<Account, 'id'>;

/** A date without a time includes the whole day. */
const endOf = (expiry: string): number => Date.parse(expiry) + (expiry.length === 10 ? DAY : 0);

export const isUsable = ({ active, expirationDate }: PromoToken): boolean =>
  active && endOf(expirationDate) > Date.now();

export type PaymentKind = 'FIRST_PAYMENT' | 'RENEW';

export const appliesTo = ({ discountFor }: PromoToken, payment: PaymentKind): boolean =>
  discountFor === payment || discountFor === 'ALL';

/** Former members who join again count as renewing. */
export const paymentKindOf = (person: Person, group: Group): PaymentKind =>
  isMember(person, group) || isFormerMember(person, group) ? 'RENEW' : 'FIRST_PAYMENT';

/**
 * Promo tokens that apply to a payment: at most one on the price and one on the fee. Only the first token of
 * each kind is considered. If it is reserved, or its period or currency doesn't match, no other token
 * replaces it.
 */
export function usableTokens(
  person: Person,
  payment: PaymentKind,
  { frequency, currency }: Pick<Group, 'currency'> & { frequency: string },
): PromoToken[] {
  const accountTokens = state.promoTokens.filter(
    (token) => token.accountId === person.id && isUsable(token) && appliesTo(token, payment),
  );
  const firstTokens = ['AMOUNT', 'FEE'].flatMap(
    (part) => accountTokens.find(({ discountOn }) => discountOn === part) ?? [],
  );
  return firstTokens.filter(
    (token) =>
      !token.request.sharingPostId &&
      [frequency.toUpperCase(), 'ALL'].includes(token.frequency) &&
      token.amount.currency === currency,
  );
}

/** Tokens that are reserved for the person's payment in the group. */
export const reservedTokens = (person: Person, group: Pick<Group, 'id'>): PromoToken[] =>
  state.promoTokens.filter(
    (token) => token.active && token.accountId === person.id && token.request.sharingPostId === group.id,
  );

/** Reserves the matching tokens, so that no other payment uses them. */
export function reserveTokens(person: Person, group: Group): void {
  for (const token of usableTokens(person, paymentKindOf(person, group), group)) {
    token.request = { sharingPostId: group.id };
    token.sharingRequest = { sharingPostId: group.id };
  }
}

export function releaseTokens(person: Person, group: Pick<Group, 'id'>): void {
  for (const token of reservedTokens(person, group)) {
    token.request = {};
    token.sharingRequest = null;
  }
}

/**
 * Sets the amount of each used token to the discount it gave. A token may appear twice in `used`: as a
 * discount on the price and on the fee.
 */
export function markUsed(used: PromoToken[]): void {
  for (const token of state.promoTokens) {
    const parts = used.filter((one) => one.userPromotionId === token.userPromotionId);
    if (parts.length === 0) continue;
    token.active = false;
    token.status = 'USED';
    token.updatedAt = new Date().toISOString();
    const cents = parts.reduce((sum, { amount }) => sum + centsOf(amount), 0);
    token.amount = money(cents, token.amount.currency);
  }
}
