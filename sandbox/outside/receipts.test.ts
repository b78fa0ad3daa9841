import { beforeEach, expect, it } from 'vitest';
import { createSandbox } from '../app.ts';
import { resetState, state } from '../state.ts';

beforeEach(resetState);

it.each([
  ['a share', 'share-', /Share of [^,<]+, \d{4}-\d\d-\d\d to \d{4}-\d\d-\d\d</],
  ['a feature of the store', 'order-NO_FEE', /No More Commissions, \d{4}-\d\d-\d\d to \d{4}-\d\d-\d\d</],
])('the receipt of %s shows the item and its period', async (_case, id, line) => {
  const transaction = state.ledger.find(({ idempotencyId }) => idempotencyId.startsWith(id));
  const receipt = await createSandbox().request(`/_sandbox/outside/receipts/${transaction?.idempotencyId}`);
  expect(await receipt.text()).toMatch(line);
});
