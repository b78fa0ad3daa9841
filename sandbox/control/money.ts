import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../http.ts';
import { transactionsOf } from '../money/ledger.ts';
import { money } from '../money/money.ts';
import { answerRefund } from '../money/refunds.ts';
import { testCards } from '../outside/testCards.ts';
import { refuse } from '../refuse.ts';
import type { Money, Transaction } from '../seeds/money.ts';
import { state } from '../state.ts';
import { findAccount, findGroup } from '../world/find.ts';

export interface LedgerEntry {
  kind: Transaction['kind'];
  email: string;
  groupId: number | null;
  amount: Money;
  idempotencyId: string;
  at: string;
}

export const moneyControl = new Hono<Env>()
  .get('/ledger', (c) =>
    c.json(
      state.ledger.map(
        ({ kind, accountId, groupId, amount, currency, idempotencyId, at }): LedgerEntry => ({
          kind,
          email: findAccount(accountId).email,
          groupId,
          amount: money(amount, currency),
          idempotencyId,
          at,
        }),
      ),
    ),
  )
  .get('/cards', (c) => c.json(testCards.map(({ number, brand, what }) => ({ number, brand, what }))))
  /** Sets the outcome of the next payment, with `refusal`, `asksBank` and `waits`. */
  .post('/payments', async (c) => {
    state.nextPayment = await c.req.json();
    return emptyResponse(c);
  })
  .get('/refunds', (c) =>
    c.json(
      transactionsOf('charge')
        .filter(({ refund }) => refund?.status === 'REFUND_PENDING')
        .map(({ id, accountId, groupId, refund }) => ({
          id,
          email: findAccount(accountId).email,
          title: findGroup(groupId).title,
          message: refund?.message,
        })),
    ),
  )
  .post('/refunds', async (c) => {
    const { id, isGranted = true } = fieldsOf<{ id: number; isGranted: boolean }>(await c.req.json());
    const charge = transactionsOf('charge').find((one) => one.id === id) ?? refuse(404, 'PAYMENT_NOT_FOUND');
    answerRefund(charge, isGranted);
    return emptyResponse(c);
  });
