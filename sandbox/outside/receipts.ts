import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Env } from '../http.ts';
import { expiryOf } from '../money/storeFeatures.ts';
import type { Charge, Order } from '../seeds/money.ts';
import { state } from '../state.ts';
import { findAccount, findGroup } from '../world/find.ts';
import { periodEnd } from '../world/members.ts';

const featureNames: Record<Order['subType'], string> = {
  AUTO_PAYOUT_FEATURE: 'Automatic Bank Transfer',
  NO_FEE: 'No More Commissions',
  DEDICATED_SUPPORT: 'Custom Support',
  PURCHASE: 'Purchase',
  INACTIVE_FEE: 'Inactivity fee',
};

const periodText = (from: string, to: string | null) =>
  to ? `${from.slice(0, 10)} to ${to.slice(0, 10)}` : `from ${from.slice(0, 10)}, without end`;

/** Shares are paid in advance, so the period starts with the payment. Lessons have no period. */
function nameOfShare({ groupId, at }: Charge): string {
  const { title, lessons, frequency } = findGroup(groupId);
  const name = `Share of ${title}`;
  return lessons ? name : `${name}, ${periodText(at, periodEnd(frequency, new Date(at)))}`;
}

function nameOfOrder({ subType, period, at }: Order): string {
  const name = featureNames[subType];
  return period ? `${name}, ${periodText(at, expiryOf({ at, period }))}` : name;
}

/** Items of the receipt, with amounts in cents. */
function linesOf(transaction: Charge | Order): [string, number][] {
  if (transaction.kind === 'order') return [[nameOfOrder(transaction), transaction.amount]];
  const promotion = transaction.discount + transaction.feeDiscount;
  return [
    [nameOfShare(transaction), transaction.price],
    ['Service fee', transaction.fee],
    ...(promotion ? [['Promotion', -promotion] satisfies [string, number]] : []),
  ];
}

/** Receipt page of the billing provider. It requires no sign-in. */
export const receipts = new Hono<Env>().get('/:id', (c) => {
  const transaction = state.ledger.find(({ idempotencyId }) => idempotencyId === c.req.param('id'));
  if (transaction?.kind !== 'charge' && transaction?.kind !== 'order')
    return c.text('There is no such receipt', 404);
  const { name, surname, email } = findAccount(transaction.accountId);
  const amount = (cents: number) => `${(cents / 100).toFixed(2)} ${transaction.currency}`;
  return c.html(html`<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>Receipt ${transaction.id}</title>
  <style>
    body { max-width: 34rem; margin: 8vh auto; padding: 0 16px; color: #2b2a33; font: 16px/1.6 system-ui; }
    table { width: 100%; margin: 24px 0; border-collapse: collapse; }
    td { padding: 8px 0; border-bottom: 1px solid #ddd; overflow-wrap: anywhere; }
    td:last-child { text-align: right; white-space: nowrap; }
    tr:last-child { font-weight: 700; }
  </style>
  <h1>Receipt ${transaction.id}</h1>
  <p>${name} ${surname}, ${email}<br />${transaction.at.slice(0, 10)}</p>
  <table>
    ${linesOf(transaction).map(([label, cents]) => html`<tr><td>${label}</td><td>${amount(cents)}</td></tr>`)}
    <tr><td>Total</td><td>${amount(transaction.amount)}</td></tr>
  </table>
</html>`);
});
