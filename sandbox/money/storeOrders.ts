/*
 * Takes store orders from the request to the ledger. `placeOrder` checks the request against the
 * catalogue, the account's features and its open orders, stores the order with a `course` that
 * scripts how the payment behaves, and tries to complete it at once. If the course contains waits,
 * the order stays `IN_PROCESS`, and later requests by the app advance it. A successful order is
 * written to the ledger, from which the features and the wallet balance are derived. All of this
 * runs synchronously on the shared `state`, so no other request can come between a check and the
 * change that follows it.
 */
import { randomUUID } from 'node:crypto';
import { testCardOf } from '../outside/testCards.ts';
import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Money, Order } from '../seeds/money.ts';
import type { StoreOrder, StorePlan } from '../seeds/store.ts';
import { state } from '../state.ts';
import { findAccount } from '../world/find.ts';
import { recordTransaction } from './ledger.ts';
import { centsOf, currencyOf } from './money.ts';
import { hasFeature } from './storeFeatures.ts';
import { balanceOf } from './wallet.ts';

/** Request body of an order. Contains the plan from the catalogue, without its id. */
export interface OrderRequest {
  name: string;
  catalogId: number;
  /**
   * Chosen by the client to recognise a repeated request. It differs from the order's `id`, which
   * `placeOrder` generates.
   */
  uuid: string;
  paymentSource: string;
  items: { tag: string; orderPlan: { period: string; price: Money; discountedPrice?: Money | null } }[];
}

/**
 * Price in cents that the account has to pay. The default applies if there is no discounted price,
 * while a discounted price of 0 is kept.
 */
const priceOf = ({ price, discountedPrice = price }: StorePlan): number => discountedPrice;

/** Refuses the order if the price has changed since the page loaded. */
function assertSamePrice(account: Account, plan: StorePlan, { price, discountedPrice }: Partial<StorePrice>) {
  // The request can carry null for a missing discount, so `??` is needed here; a default value
  // would only replace undefined.
  const shownPrice = discountedPrice ?? price;
  // Compares the currency and the cents, so 2.99 EUR passes for an account in EUR if the plan
  // costs 299. If the request has no price at all, the currencies already differ and the order is
  // refused.
  const isSame = shownPrice?.currency === currencyOf(account) && centsOf(shownPrice) === priceOf(plan);
  if (!isSame) refuse(409, 'The price has changed', 'PRICE_CHANGED');
}

/**
 * Type of the plan as the request contains it, with amounts as `Money`, whereas a `StorePlan` from
 * the catalogue has them in cents.
 */
type StorePrice = OrderRequest['items'][number]['orderPlan'];

/** Starts an order. A repeated `uuid` returns the earlier order, whatever its status. */
export function placeOrder(account: Account, request: Partial<OrderRequest>): StoreOrder {
  const { name = '', catalogId, uuid = '', paymentSource, items } = request;
  // Only the first item is ordered; further ones are ignored.
  const [item] = items ?? [];
  // `refuse` doesn't return, and the code below relies on that: from here on, `item` and its plan
  // exist. A missing uuid has become an empty one and fails the pattern.
  if (!/^[\w-]{21}$/.test(uuid) || !item?.orderPlan) refuse(400, 'Something is missing', 'MISSING_DATA');
  // Has to come before the other checks. After a successful purchase the feature is active, so a
  // repeated request would otherwise be refused instead of getting its order back. The account is
  // part of the search, so equal uuids of two accounts don't collide.
  const earlier = state.storeOrders.find((one) => one.accountId === account.id && one.uuid === uuid);
  if (earlier) return earlier;

  if (!account.risk.doPayment) refuse(403, 'Your account is limited', 'USER_NOT_AUTHORIZED');
  const catalog = state.storeCatalogs[name];
  // Refuses orders from a page that was loaded with another catalogue.
  if (!catalog || catalog.id !== catalogId) refuse(409, 'Our offer has changed', 'CATALOG_CHANGED');
  // The request only selects the item by tag and the plan by period. What is stored and charged
  // below comes from the catalogue.
  const catalogItem = catalog.items.find(({ tag }) => tag === item.tag);
  const plan = catalogItem?.plans.find(({ period }) => period === item.orderPlan.period);
  if (!catalogItem || !plan) refuse(409, 'Our offer has changed', 'CATALOG_CHANGED');
  const { tag } = catalogItem;
  if (hasFeature(account.id, tag)) refuse(409, 'You already have this service', 'FEATURE_ALREADY_ACTIVE');
  // Only orders in process block a new one. After a failed order, the account can try again with a
  // new uuid.
  const hasOpenOrder = state.storeOrders.some(
    (storeOrder) =>
      storeOrder.accountId === account.id && storeOrder.tag === tag && storeOrder.status === 'IN_PROCESS',
  );
  if (hasOpenOrder) refuse(409, 'You have already ordered this', 'ORDER_IN_PROCESS');
  assertSamePrice(account, plan, item.orderPlan);

  // `paymentMethodOf` runs while this object is being built, so if it refuses the payment, no
  // order is stored.
  const order: StoreOrder = {
    id: randomUUID(),
    uuid,
    accountId: account.id,
    tag,
    period: plan.period,
    price: priceOf(plan),
    status: 'IN_PROCESS',
    errorsCode: [],
    at: new Date().toISOString(),
    ...paymentMethodOf(account, paymentSource, priceOf(plan)),
  };
  state.storeOrders.push(order);
  // Calls `processOrder` and not `advanceOrder`, so that placing the order doesn't use up a wait.
  // Without waits, the order returned has already succeeded or failed.
  processOrder(order);
  return order;
}

function paymentMethodOf(
  account: Account,
  source: unknown,
  price: number,
): Pick<StoreOrder, 'last4' | 'course'> {
  // A balance equal to the price is enough. The empty course has neither waits nor a refusal, so
  // the order completes immediately, and `last4: null` later tells the wallet that this order
  // reduces its balance.
  if (source === 'WALLET') {
    if (balanceOf(account).available < price)
      refuse(409, 'Insufficient balance on wallet', 'INSUFFICIENT_BALANCE');
    return { last4: null, course: {} };
  }
  if (source !== 'CARD') refuse(400, 'Something is missing', 'MISSING_DATA');
  // Without a saved card, `refuse` ends the request here, so a prepared `nextPayment` is still
  // there for the next attempt.
  const { last4 } = state.cards[account.id] ?? refuse(409, 'You have no saved card', 'CARD_NOT_FOUND');
  // A prepared payment takes precedence over the behaviour of the test card. The course is copied
  // because `advanceOrder` counts down its `waits`, which would otherwise change the shared
  // description of the card. A card without special behaviour gives an empty course.
  const course = { ...(state.nextPayment ?? testCardOf(last4)?.paying) };
  // A prepared payment applies to one card order only. Orders paid from the wallet return earlier
  // and leave it in place.
  state.nextPayment = null;
  return { last4, course };
}

const ordersOf = ({ id }: Account) => state.storeOrders.filter(({ accountId }) => accountId === id);

/** Orders progress with each status request, not with time. Returns undefined for other users' orders. */
export function checkOrder(account: Account, id: string | undefined): StoreOrder | undefined {
  // Searches only the account's own orders, by the generated `id` and not by the client's `uuid`.
  const order = ordersOf(account).find((one) => one.id === id);
  if (order) advanceOrder(order);
  return order;
}

/** Orders also progress when the app requests the active features. */
export const checkOrders = (account: Account): void => ordersOf(account).forEach(advanceOrder);

/**
 * Uses up one wait and then tries to complete the order. With `waits: 2`, the first call leaves 1
 * and the order stays open; the second leaves 0 and completes it.
 */
function advanceOrder(order: StoreOrder): void {
  const { waits } = order.course;
  // A truthy `waits` that isn't a number is never counted down, so such an order stays in process.
  if (typeof waits === 'number' && waits > 0) order.course.waits = waits - 1;
  processOrder(order);
}

function processOrder(order: StoreOrder): void {
  const { waits, refusal, asksBank } = order.course;
  // The check of the status makes repeated calls harmless: a finished order is neither charged
  // again nor changed. `waits` lets the order through if it is 0 or missing.
  if (order.status !== 'IN_PROCESS' || waits) return;
  // Orders fail if the bank requires consent, because the store can't show the bank's window.
  const reason = refusal ?? (asksBank ? 'authentication_required' : undefined);
  // A failed order never reaches the ledger, so it costs nothing and enables no feature. The
  // reason is stored in capitals, for example `AUTHENTICATION_REQUIRED`.
  if (reason) {
    order.status = 'FAILED';
    order.errorsCode = [reason.toUpperCase()];
    return;
  }
  const { accountId, tag, period, price, last4, uuid } = order;
  // This entry is what enables the feature, since `hasFeature` reads the ledger and not the
  // orders. If `last4` is null, it also reduces the wallet balance.
  recordTransaction<Order>({
    kind: 'order',
    subType: tag,
    period,
    accountId,
    groupId: null,
    amount: price,
    currency: currencyOf(findAccount(accountId)),
    idempotencyId: uuid,
    last4,
  });
  order.status = 'SUCCESS';
}
