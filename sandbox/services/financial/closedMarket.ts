import { Hono } from 'hono';
import { done, type Env } from '../../env.ts';
import { move } from '../../money/ledger.ts';
import { currencyOf } from '../../money/money.ts';
import { balanceOf } from '../../money/wallet.ts';
import { refuse } from '../../refuse.ts';
import type { Payout } from '../../seeds/money.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';

/** How the wallet of somebody in a market that has closed is wound up. */
export const closedMarket = new Hono<Env>()
  .get('/latam/info', signedIn, (c) =>
    c.json(state.closedMarkets[c.var.account.id] ?? { cluster: 'NOT_IN', canAskPayout: false }),
  )

  .post('/latam/startPayout', signedIn, (c) => {
    const { account } = c.var;
    const market = state.closedMarkets[account.id];
    if (!market?.canAskPayout) refuse(409, 'PAYOUT_NOT_ALLOWED');
    market.canAskPayout = false;
    move<Payout>({
      kind: 'payout',
      accountId: account.id,
      groupId: null,
      amount: balanceOf(account).available,
      currency: currencyOf(account),
      fee: 0,
      idempotencyId: `closed-market-${account.id}`,
      last4: null,
      status: 'BLOCKED',
      isAutomatic: false,
    });
    return done(c);
  });
