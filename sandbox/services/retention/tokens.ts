import { Hono } from 'hono';
import { type Env, fieldsOf } from '../../http.ts';
import { centsOf } from '../../money/money.ts';
import { promoHistoryOf } from '../../money/promoHistory.ts';
import {
  appliesTo,
  isUsable,
  type PaymentKind,
  reservedTokens,
  usableTokens,
} from '../../money/promoTokens.ts';
import { applyOfferPrice, withoutOffer } from '../../money/secondGroup.ts';
import { feeOf } from '../../money/sharePrice.ts';
import { pageOf } from '../../paging.ts';
import type { Account } from '../../seeds/accounts.ts';
import type { Money } from '../../seeds/money.ts';
import type { PromoToken } from '../../seeds/promotions.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findGroup } from '../../world/find.ts';

const PAGE_SIZE = 10;

interface Price {
  totalAmount: Money;
  fee?: Money;
  frequency: string;
}

const tokenResponse = ({ accountId, createdAt, updatedAt, ...token }: PromoToken) => token;

const activeTokens = ({ id }: Account) =>
  state.promoTokens.filter((one) => one.accountId === id && isUsable(one));

/** Tokens that apply to the payment in the request body. */
function tokensFor(account: Account, payment: PaymentKind, body: unknown) {
  const { totalAmount, fee, frequency = '' } = fieldsOf<Price>(body);
  const currency = totalAmount?.currency ?? '';
  const usable = usableTokens(account, payment, { frequency, currency });
  if (!totalAmount) return withoutOffer(usable).map(tokenResponse);
  const feeCents = fee ? centsOf(fee) : 0;
  const price = { price: centsOf(totalAmount) - feeCents, fee: feeOf(account, { fee: feeCents }) };
  return applyOfferPrice(usable, price).map(tokenResponse);
}

/** Promo tokens are discounts on payments. */
export const tokens = new Hono<Env>()
  .get('/hasPromoTokenToUse', signedIn, (c) => {
    const [token] = activeTokens(c.var.account);
    return c.json(token ? tokenResponse(token) : { active: false });
  })

  /**
   * All tokens for a kind of payment, including those that fit only some groups or are reserved for another
   * payment.
   */
  .get('/tokens/getPromoTokensForFirstPayment', signedIn, (c) =>
    c.json(
      withoutOffer(activeTokens(c.var.account))
        .filter((one) => appliesTo(one, 'FIRST_PAYMENT'))
        .map(tokenResponse),
    ),
  )
  .get('/tokens/getPromoTokensForRenew', signedIn, (c) =>
    c.json(
      withoutOffer(activeTokens(c.var.account))
        .filter((one) => appliesTo(one, 'RENEW'))
        .map(tokenResponse),
    ),
  )

  .post('/tokens/payment', signedIn, (c) => c.json(tokensFor(c.var.account, 'FIRST_PAYMENT', c.var.body)))
  .post('/tokens/renew', signedIn, (c) => c.json(tokensFor(c.var.account, 'RENEW', c.var.body)))

  /**
   * Returns the tokens that are reserved for a join request. `reservationId` is the id of the request. The
   * tokens look unreserved in the response, so that the app deducts them from this payment.
   */
  .get('/tokens/users/reserved/:reservationId', signedIn, (c) => {
    const { account } = c.var;
    const reservation = state.memberships.find(
      (one) => one.id === Number(c.req.param('reservationId')) && one.accountId === account.id,
    );
    if (!reservation) return c.json([]);
    const group = findGroup(reservation.groupId);
    const reserved = applyOfferPrice(reservedTokens(account, group), {
      price: group.price,
      fee: feeOf(account, group),
    });
    return c.json(reserved.map((token) => ({ ...tokenResponse(token), request: {} })));
  })

  .get('/tokens/search', signedIn, (c) =>
    c.json(
      state.promoTokens
        .filter((one) => one.accountId === c.var.account.id && one.promoName === c.req.query('promoName'))
        .map(tokenResponse),
    ),
  )

  .get('/getUserPromos', signedIn, (c) => {
    const { promoTag, status, fromDate, toDate, direction } = c.req.query();
    const rows = promoHistoryOf(c.var.account).filter(
      (promotion) =>
        // The tags of one promotion share a prefix.
        promotion.promoTag.startsWith(promoTag ?? '') &&
        (!status || promotion.status === status.toLowerCase()) &&
        Date.parse(promotion.createdAt) >= Number(fromDate ?? 0) &&
        Date.parse(promotion.createdAt) <= Number(toDate ?? Number.POSITIVE_INFINITY),
    );
    rows.sort((a, b) => b.createdAt.localeCompare(a.createdAt));
    if (direction === 'ASC') rows.reverse();
    return c.json(pageOf(c, rows, PAGE_SIZE));
  });
