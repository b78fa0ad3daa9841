import { Hono } from 'hono';
import type { Env } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import type { Transaction } from '../../seeds/money.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';

const hasReceipt: Record<Transaction['kind'], boolean> = {
  charge: true,
  order: true,
  refund: false,
  payout: false,
  reward: false,
};

/** Returns the URL of a receipt as text. */
export const receipts = new Hono<Env>().get('/getUrlInvoice/:id', signedIn, (c) => {
  const transaction = state.ledger.find(
    (entry) =>
      entry.id === Number(c.req.param('id')) &&
      entry.accountId === c.var.account.id &&
      hasReceipt[entry.kind],
  );
  if (!transaction) refuse(404, 'INVOICE_NOT_FOUND');
  return c.text(new URL(`/_sandbox/outside/receipts/${transaction.idempotencyId}`, c.req.url).href);
});
