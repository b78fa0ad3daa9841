import { Hono } from 'hono';
import { type Env, fieldsOf } from '../../env.ts';
import { currencyOf, money } from '../../money/money.ts';
import { endOf, purchasesOf, runningPurchase } from '../../money/storeFeatures.ts';
import { checkOrder, checkOrders, type OrderRequest, placeOrder } from '../../money/storeOrders.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';

export const store = new Hono<Env>()
  .get('/store/getStoreCatalog', signedIn, (c) => {
    const { account } = c.var;
    const { id, items } = state.storeCatalogs[c.req.query('name') ?? ''] ?? refuse(404, 'CATALOG_NOT_FOUND');
    const amount = (cents: number) => money(cents, currencyOf(account));
    const storeItems = items.map(({ tag, plans }) => {
      const running = runningPurchase(account.id, tag);
      return {
        tag,
        canBuy: !running,
        expiredAt: running ? endOf(running) : null,
        storePlans: plans.map(({ price, discountedPrice, ...plan }) => ({
          ...plan,
          price: amount(price),
          discountedPrice: discountedPrice === undefined ? null : amount(discountedPrice),
        })),
      };
    });
    return c.json({ id, storeItems });
  })

  .post('/store/buy', signedIn, (c) =>
    c.text(placeOrder(c.var.account, fieldsOf<OrderRequest>(c.var.body)).id),
  )

  .get('/store/checkOrderStatus', signedIn, (c) => {
    const { account } = c.var;
    const order = checkOrder(account, c.req.query('uuid'));
    if (!order) return c.json({ status: 'INVALID' });
    const paid = purchasesOf(account.id).find(({ idempotencyId }) => idempotencyId === order.uuid);
    return c.json({
      status: order.status,
      name: order.tag,
      price: money(order.price, currencyOf(account)),
      expiredAt: paid ? endOf(paid) : null,
      errorsCode: order.errorsCode,
      errorMessage: null,
    });
  })

  .get('/store/getOrderActivities', signedIn, (c) =>
    c.json(
      purchasesOf(c.var.account.id)
        .toReversed()
        .map((one) => ({
          name: one.subType,
          price: money(one.amount, one.currency),
          expirationDate: endOf(one),
          createdAt: one.at,
        })),
    ),
  )

  .get('/store/getUserFeatures', signedIn, (c) => {
    checkOrders(c.var.account);
    const tags = new Set(purchasesOf(c.var.account.id).map(({ subType }) => subType));
    const running = [...tags].filter((tag) => runningPurchase(c.var.account.id, tag));
    return c.json(running.map((tag) => ({ tag })));
  });
