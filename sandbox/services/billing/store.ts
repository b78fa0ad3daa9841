import { Hono } from 'hono';
import { type Env, fieldsOf } from '../../http.ts';
import { currencyOf, money } from '../../money/money.ts';
import { expiryOf, purchasesOf, runningPurchase } from '../../money/storeFeatures.ts';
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
      const activePurchase = runningPurchase(account.id, tag);
      return {
        tag,
        canBuy: !activePurchase,
        expiredAt: activePurchase ? expiryOf(activePurchase) : null,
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
    const purchase = purchasesOf(account.id).find(({ idempotencyId }) => idempotencyId === order.uuid);
    return c.json({
      status: order.status,
      name: order.tag,
      price: money(order.price, currencyOf(account)),
      expiredAt: purchase ? expiryOf(purchase) : null,
      errorsCode: order.errorsCode,
      errorMessage: null,
    });
  })

  .get('/store/getOrderActivities', signedIn, (c) =>
    c.json(
      purchasesOf(c.var.account.id)
        .toReversed()
        .map((purchase) => ({
          name: purchase.subType,
          price: money(purchase.amount, purchase.currency),
          expirationDate: expiryOf(purchase),
          createdAt: purchase.at,
        })),
    ),
  )

  .get('/store/getUserFeatures', signedIn, (c) => {
    checkOrders(c.var.account);
    const tags = new Set(purchasesOf(c.var.account.id).map(({ subType }) => subType));
    const activeTags = [...tags].filter((tag) => runningPurchase(c.var.account.id, tag));
    return c.json(activeTags.map((tag) => ({ tag })));
  });
