import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Env } from '../env.ts';
import { state } from '../state.ts';
import { findAccount, findGroup } from '../world/find.ts';

/** A receipt as the billing provider shows it, to whoever has its address. */
export const receipts = new Hono<Env>().get('/:id', (c) => {
  const paid = state.ledger.find(({ idempotencyId }) => idempotencyId === c.req.param('id'));
  if (!paid) return c.text('There is no such receipt', 404);
  const { name, surname, email } = findAccount(paid.accountId);
  const lines: [string, number][] =
    paid.kind === 'charge'
      ? [
          [`Share of ${findGroup(paid.groupId).title}`, paid.price],
          ['Service fee', paid.fee],
          ...(paid.discount + paid.feeDiscount
            ? [['Promotion', -paid.discount - paid.feeDiscount] as [string, number]]
            : []),
        ]
      : [['Mivelo', paid.amount]];
  const amount = (cents: number) => `${(cents / 100).toFixed(2)} ${paid.currency}`;
  return c.html(html`<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>Receipt ${paid.id}</title>
  <style>
    body { max-width: 34rem; margin: 8vh auto; padding: 0 16px; color: #2b2a33; font: 16px/1.6 system-ui; }
    table { width: 100%; margin: 24px 0; border-collapse: collapse; }
    td { padding: 8px 0; border-bottom: 1px solid #ddd; overflow-wrap: anywhere; }
    td:last-child { text-align: right; white-space: nowrap; }
    tr:last-child { font-weight: 700; }
  </style>
  <h1>Receipt ${paid.id}</h1>
  <p>${name} ${surname}, ${email}<br />${paid.at.slice(0, 10)}</p>
  <table>
    ${lines.map(([what, cents]) => html`<tr><td>${what}</td><td>${amount(cents)}</td></tr>`)}
    <tr><td>Total</td><td>${amount(paid.amount)}</td></tr>
  </table>
</html>`);
});
