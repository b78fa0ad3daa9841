import { Hono } from 'hono';
import { type Env, fieldsOf } from '../../http.ts';
import { checkPayout, feeDetailsOf, payOut } from '../../money/payouts.ts';
import { refuse } from '../../refuse.ts';
import type { Money } from '../../seeds/money.ts';
import { signedIn } from '../../signedIn.ts';

export const payouts = new Hono<Env>()
  .get('/getPayoutFeeDetails', signedIn, (c) => c.json(feeDetailsOf(c.var.account)))

  .post('/v2/payout', signedIn, (c) => {
    const { amount, idempotencyId } = fieldsOf<{ amount: Money; idempotencyId: string }>(c.var.body);
    if (typeof amount?.value !== 'number' || !idempotencyId) refuse(400, 'MISSING_DATA');
    return c.json({ uuid: String(payOut(c.var.account, amount, idempotencyId).id) });
  })

  .get('/checkPayoutStatus/:uuid', signedIn, (c) =>
    c.json({ status: checkPayout(c.var.account, Number(c.req.param('uuid'))) }),
  );
