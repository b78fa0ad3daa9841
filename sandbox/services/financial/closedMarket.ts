import { Hono } from 'hono';
import { type Env, emptyResponse } from '../../http.ts';
import { payOutAll } from '../../money/payouts.ts';
import { balanceOf } from '../../money/wallet.ts';
import { refuse } from '../../refuse.ts';
import type { Account } from '../../seeds/accounts.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';

/** The whole balance is paid out at once, so none of it may be blocked. */
function canAskPayout(account: Account): boolean {
  const { available, blocked } = balanceOf(account);
  return state.closedMarkets[account.id] === 'B' && available > 0 && blocked === 0;
}

/** Final payout for users in countries where the app has closed. */
export const closedMarket = new Hono<Env>()
  .get('/latam/info', signedIn, ({ var: { account }, json }) =>
    json({ cluster: state.closedMarkets[account.id] ?? 'NOT_IN', canAskPayout: canAskPayout(account) }),
  )

  .post('/latam/startPayout', signedIn, (c) => {
    const { account } = c.var;
    if (!canAskPayout(account)) refuse(409, 'PAYOUT_NOT_ALLOWED');
    payOutAll(account, {
      last4: null,
      status: 'BLOCKED',
      isAutomatic: false,
      course: { ...state.payoutCourse },
    });
    return emptyResponse(c);
  });
