import { Hono } from 'hono';
import type { Env } from '../../env.ts';
import { refuse } from '../../refuse.ts';
import type { Movement } from '../../seeds/money.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';

const hasReceipt: Record<Movement['kind'], boolean> = {
  charge: true,
  order: true,
  refund: false,
  payout: false,
  reward: false,
};

/** Returns the URL of a receipt as text. */
export const receipts = new Hono<Env>().get('/getUrlInvoice/:id', signedIn, (c) => {
  const paid = state.ledger.find(
    (one) =>
      one.id === Number(c.req.param('id')) && one.accountId === c.var.account.id && hasReceipt[one.kind],
  );
  if (!paid) refuse(404, 'INVOICE_NOT_FOUND');
  return c.text(new URL(`/_sandbox/outside/receipts/${paid.idempotencyId}`, c.req.url).href);
});
