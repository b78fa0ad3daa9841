import { Hono } from 'hono';
import { type Env, fieldsOf } from '../../env.ts';
import { isFor, type PaymentKind, reservedTokens, usableTokens } from '../../money/promoTokens.ts';
import type { Account } from '../../seeds/accounts.ts';
import type { Money } from '../../seeds/money.ts';
import type { PromoToken } from '../../seeds/promotions.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';

const PAGE_SIZE = 10;

interface Price {
  totalAmount: Money;
  frequency: string;
}

const shown = ({ accountId, createdAt, updatedAt, ...token }: PromoToken) => token;

const activeTokens = ({ id }: Account) =>
  state.promoTokens.filter((one) => one.accountId === id && one.active);

/** Those that can lower a certain price. */
function tokensFor(account: Account, payment: PaymentKind, body: unknown) {
  const { totalAmount, frequency = '' } = fieldsOf<Price>(body);
  const currency = totalAmount?.currency ?? '';
  return usableTokens(account, payment, { frequency, currency }).map(shown);
}

/** Discounts on payments. */
export const tokens = new Hono<Env>()
  .get('/hasPromoTokenToUse', signedIn, (c) => {
    const [token] = activeTokens(c.var.account);
    return c.json(token ? shown(token) : { active: false });
  })

  /** All that somebody has for a kind of payment, also what fits only some groups or waits for another payment. */
  .get('/tokens/getPromoTokensForFirstPayment', signedIn, (c) =>
    c.json(
      activeTokens(c.var.account)
        .filter((one) => isFor(one, 'FIRST_PAYMENT'))
        .map(shown),
    ),
  )
  .get('/tokens/getPromoTokensForRenew', signedIn, (c) =>
    c.json(
      activeTokens(c.var.account)
        .filter((one) => isFor(one, 'RENEW'))
        .map(shown),
    ),
  )

  .post('/tokens/payment', signedIn, (c) => c.json(tokensFor(c.var.account, 'FIRST_PAYMENT', c.var.body)))
  .post('/tokens/renew', signedIn, (c) => c.json(tokensFor(c.var.account, 'RENEW', c.var.body)))

  /** A reservation bears the id of the request that made it. Its tokens are free for that very payment. */
  .get('/tokens/users/reserved/:reservationId', signedIn, (c) => {
    const { account } = c.var;
    const reservation = state.memberships.find(
      (one) => one.id === Number(c.req.param('reservationId')) && one.accountId === account.id,
    );
    const reserved = reservation ? reservedTokens(account, { id: reservation.groupId }) : [];
    return c.json(reserved.map((token) => ({ ...shown(token), request: {} })));
  })

  .get('/tokens/search', signedIn, (c) =>
    c.json(
      state.promoTokens
        .filter((one) => one.accountId === c.var.account.id && one.promoName === c.req.query('promoName'))
        .map(shown),
    ),
  )

  /** What has become of every promotion that somebody ever had. */
  .get('/getUserPromos', signedIn, (c) => {
    const { promoTag, status, fromDate, toDate, page, direction } = c.req.query();
    const rows = state.promoTokens.filter(
      (one) =>
        one.accountId === c.var.account.id &&
        (!promoTag || one.promoTag === promoTag) &&
        (!status || one.status === status) &&
        Date.parse(one.createdAt) >= Number(fromDate ?? 0) &&
        Date.parse(one.createdAt) <= Number(toDate ?? Number.POSITIVE_INFINITY),
    );
    rows.sort((a, b) => b.createdAt.localeCompare(a.createdAt));
    if (direction === 'ASC') rows.reverse();
    const start = Number(page ?? 0) * PAGE_SIZE;
    return c.json(
      rows.slice(start, start + PAGE_SIZE).map((one) => ({
        promoTag: one.promoTag,
        amount: one.amount,
        status: one.status.toLowerCase(),
        createdAt: one.createdAt,
        updateAt: one.updatedAt,
        deletedAt: null,
        referrerFullName: one.referrerFullName,
      })),
    );
  });
