import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../http.ts';
import { payOutAutomatically } from '../money/payouts.ts';
import { testAccounts } from '../outside/testAccounts.ts';
import { verificationCodes } from '../outside/verificationCodes.ts';
import { refuse } from '../refuse.ts';
import type { PayoutCourse } from '../seeds/money.ts';
import { state } from '../state.ts';

const accountsToMigrate = () =>
  state.accounts.filter(({ id }) => state.payoutAccounts[id]?.migrationsStatus === 'WAITING_SUPPORT');

export const payoutControl = new Hono<Env>()
  .get('/bankAccounts', (c) => c.json(testAccounts.map(({ number, what }) => ({ number, what }))))

  /**
   * Decision of the payment provider on submitted data: accepted, or rejected with a code. `seconds` is the
   * delay.
   */
  .get('/verdict', (c) => c.json({ ...state.verdict, codes: verificationCodes }))
  .post('/verdict', async (c) => {
    const { code = '', seconds = 0 } = fieldsOf<typeof state.verdict>(await c.req.json());
    state.verdict = { code, seconds };
    return emptyResponse(c);
  })

  /** Outcome of payouts: the number of polls until they complete, and whether they fail. */
  .get('/payouts', (c) => c.json(state.payoutCourse))
  .post('/payouts', async (c) => {
    const { waits = 0, fails = false } = fieldsOf<PayoutCourse>(await c.req.json());
    state.payoutCourse = { waits, fails };
    return emptyResponse(c);
  })

  .post('/payday', (c) => c.json({ payouts: payOutAutomatically() }))

  /** Accounts that the help desk should migrate to the current payment provider. */
  .get('/moves', (c) => c.json(accountsToMigrate().map(({ id, email }) => ({ id, email }))))
  .post('/moves', async (c) => {
    const { id } = fieldsOf<{ id: number }>(await c.req.json());
    const account = accountsToMigrate().find((one) => one.id === id) ?? refuse(404, 'Nobody asked for that');
    const payoutAccount = state.payoutAccounts[account.id];
    if (payoutAccount) payoutAccount.migrationsStatus = 'COMPLETED';
    return emptyResponse(c);
  });
