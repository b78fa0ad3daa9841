import { Hono } from 'hono';
import type { Env } from '../../env.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';

/** The receipt of what somebody has paid lies at an address of its own. */
export const receipts = new Hono<Env>().get('/getUrlInvoice/:id', signedIn, (c) => {
  const paid = state.ledger.find(
    (one) =>
      one.id === Number(c.req.param('id')) &&
      one.accountId === c.var.account.id &&
      (one.kind === 'charge' || one.kind === 'order'),
  );
  if (!paid) refuse(404, 'INVOICE_NOT_FOUND');
  return c.text(new URL(`/_sandbox/outside/receipts/${paid.idempotencyId}`, c.req.url).href);
});
