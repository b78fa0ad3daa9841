import { Hono } from 'hono';
import { type Env, emptyResponse } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { financialAccount, financialStatus } from '../../shapes/payoutAccount.ts';
import { signedIn } from '../../signedIn.ts';
import { fileTicket } from '../../world/fileTicket.ts';
import { payoutAccountOf } from '../../world/verification.ts';

export const payoutAccount = new Hono<Env>()
  .get('/financialStatus', signedIn, (c) => c.json(financialStatus(c.var.account)))
  .get('/v2/getAccount', signedIn, (c) => c.json(financialAccount(c.var.account)))
  .get('/v2/getPersonalDetails', signedIn, (c) => c.json(payoutAccountOf(c.var.account).details))

  /** Creates the payout account that group owners need, unless there is one. */
  .post('/createAdminAccount', signedIn, (c) => {
    payoutAccountOf(c.var.account);
    return emptyResponse(c);
  })

  /** Asks the help desk to move the account from the previous payment provider. */
  .post('/askMigration', signedIn, (c) => {
    const { account } = c.var;
    const payoutAccount = payoutAccountOf(account);
    if (payoutAccount.migrationsStatus !== 'TO_MIGRATE') refuse(409, 'MIGRATION_NOT_ALLOWED');
    payoutAccount.migrationsStatus = 'WAITING_SUPPORT';
    fileTicket(account, { subject: 'Wallet update', content: 'Please move my account.' });
    return emptyResponse(c);
  });
