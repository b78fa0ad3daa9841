/*
 * Runs the store's endpoints through a sandbox app, from the request to the ledger. The helpers
 * build a valid order, send it with a token for a chosen account and return just the response
 * body, so a refusal shows up as a body with a `code` and not as an exception. Requests change one
 * shared `state`, which the tests also read and adjust directly, so it is reset before each test.
 * Some tests set up a card's behaviour or a past purchase this way instead of waiting for real
 * time to pass.
 */
import { beforeEach, expect, it } from 'vitest';
import { createSandbox } from '../app.ts';
import { WAITING_ORDER } from '../seeds/store.ts';
import { resetState, state } from '../state.ts';
import { grantFeature } from '../testing/grantFeature.ts';
import { send } from '../testing/send.ts';
import { issueToken } from '../tokens.ts';
import { balanceOf } from './wallet.ts';

const SHOPPER = 200_161;
const WAITING_SHOPPER = 200_165;
const STORE = '/mv-billing/billing/store';

const app = createSandbox();

/**
 * Unwraps the body and drops the HTTP status, so the tests tell refusals apart by their `code`
 * alone.
 */
const request = async (accountId: number, path: string, body?: object) =>
  (await send(app, path, { body, token: issueToken(accountId) })).body;

const price = { value: 2.99, currency: 'EUR' };
/**
 * The uuid has exactly the 21 characters that `placeOrder` demands. Overrides replace whole
 * top-level fields, so a test that changes the price has to pass a complete `items` list.
 */
const order = (overrides: object = {}) => ({
  name: 'test_catalog',
  catalogId: 31,
  uuid: 'abcdefghijklmnopqrst-',
  paymentSource: 'CARD',
  items: [{ tag: 'NO_FEE', orderPlan: { period: 'MONTHLY', price, discountedPrice: null } }],
  ...overrides,
});
const buy = (accountId: number, overrides?: object) => request(accountId, `${STORE}/buy`, order(overrides));
const features = () => request(SHOPPER, `${STORE}/getUserFeatures`);

// Orders, ledger entries and `nextPayment` would otherwise leak from one test into the next, and a
// feature bought earlier would block a later purchase.
beforeEach(resetState);

it('creates one order per uuid, and none for a feature that is active or already ordered', async () => {
  const id = await buy(SHOPPER);
  // The repeated uuid wins over everything else in the request: the changed payment source is
  // ignored, and the feature that is active by now causes no refusal.
  expect(await buy(SHOPPER, { paymentSource: 'WALLET' })).toBe(id);
  // A new uuid, also of 21 characters, gets past the search for an earlier order and so reaches
  // the check for an active feature.
  expect(await buy(SHOPPER, { uuid: 'another-order-of-mine' })).toMatchObject({
    code: 'FEATURE_ALREADY_ACTIVE',
  });
  // This sends the same uuid as the shopper's order. Uuids are compared per account, so the
  // request isn't taken for a repetition and fails because of this account's own open order.
  expect(await buy(WAITING_SHOPPER)).toMatchObject({ code: 'ORDER_IN_PROCESS' });
  expect(
    state.ledger.filter(({ accountId, kind }) => accountId === SHOPPER && kind === 'order'),
  ).toHaveLength(1);
});

it('completes an order when the app polls the features instead of the order', async () => {
  // `placeOrder` doesn't use up a wait, so the order is still open after the purchase. The first
  // poll lowers `waits` from 2 to 1, the second from 1 to 0, which completes the order.
  state.nextPayment = { waits: 2 };
  await buy(SHOPPER);
  // The array awaits its elements one after the other, so the two polls can't overlap.
  expect([await features(), await features()]).toEqual([[], [{ tag: 'NO_FEE' }]]);
});

it('refuses an outdated price and orders above the wallet balance', async () => {
  const orderPlan = { period: 'MONTHLY', price: { value: 0.01, currency: 'EUR' } };
  expect(await buy(SHOPPER, { items: [{ tag: 'NO_FEE', orderPlan }] })).toMatchObject({
    code: 'PRICE_CHANGED',
  });
  expect(await buy(200_163, { paymentSource: 'WALLET' })).toMatchObject({ code: 'INSUFFICIENT_BALANCE' });
});

it('hides the orders of other users', async () => {
  // Both accounts ask for the same order. The stranger gets the answer `INVALID` and no hint that
  // the order exists.
  const path = `${STORE}/checkOrderStatus?uuid=${WAITING_ORDER}`;
  expect(await request(SHOPPER, path)).toEqual({ status: 'INVALID' });
  expect(await request(WAITING_SHOPPER, path)).toMatchObject({ status: 'IN_PROCESS', name: 'NO_FEE' });
});

it('enables a feature until its period ends', async () => {
  const purchase = grantFeature(SHOPPER, 'NO_FEE');
  expect(await features()).toEqual([{ tag: 'NO_FEE' }]);
  // Changes the purchase in the ledger itself. 32 days are longer than any calendar month, so one
  // month has passed whatever today's date is.
  purchase.at = new Date(Date.now() - 32 * 24 * 60 * 60 * 1000).toISOString();
  expect(await features()).toEqual([]);
  // The start date stays 32 days back, so only the period can make the feature active again.
  purchase.period = 'FOREVER';
  expect(await features()).toEqual([{ tag: 'NO_FEE' }]);
});

it('pays out the whole balance without a fee to users with automatic payouts', async () => {
  grantFeature(SHOPPER, 'AUTO_PAYOUT_FEATURE');
  // Has to be read before the payday, because `balanceOf` calculates from the ledger and would
  // already include the payout.
  const { available } = balanceOf({ id: SHOPPER });
  // Cutting the ledger at this length leaves only the entries that the two paydays add.
  const ledgerLength = state.ledger.length;
  await request(SHOPPER, '/_sandbox/api/payday', {});
  await request(SHOPPER, '/_sandbox/api/payday', {});
  // The first payday pays the shopper and a subscriber from the seeds, the second pays nobody.
  const payouts = state.ledger.slice(ledgerLength);
  expect(payouts).toHaveLength(2);
  expect(payouts.find(({ accountId }) => accountId === SHOPPER)).toMatchObject({ amount: available, fee: 0 });
  expect(balanceOf({ id: SHOPPER }).available).toBe(0);
});
