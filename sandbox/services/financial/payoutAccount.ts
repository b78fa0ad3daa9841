import { Hono } from 'hono';
import type { Env } from '../../env.ts';
import { financialAccount, financialStatus } from '../../shapes/payoutAccount.ts';
import { signedIn } from '../../signedIn.ts';
import { payoutAccountOf } from '../../world/verification.ts';

/** Where somebody's money goes, and whether the payment provider lets it. */
export const payoutAccount = new Hono<Env>()
  .get('/financialStatus', signedIn, (c) => c.json(financialStatus(c.var.account)))
  .get('/v2/getAccount', signedIn, (c) => c.json(financialAccount(c.var.account)))
  .get('/v2/getPersonalDetails', signedIn, (c) => c.json(payoutAccountOf(c.var.account).details))

  .get('/v2/getBankAccount', signedIn, (c) => {
    const { bank } = payoutAccountOf(c.var.account);
    return bank ? c.json({ bankName: bank.bankName, owner: bank.owner, last4: bank.last4 }) : c.body(null);
  })

  /** The older answer says no more than the end of the account's number either. */
  .get('/getBankAccount', signedIn, (c) => {
    const { bank, requirements } = payoutAccountOf(c.var.account);
    if (!bank) return c.json({});
    const { owner, ...account } = bank;
    const [ownerName, ...surnames] = owner.split(' ');
    const status = requirements.BANK_ACCOUNT.status.toLowerCase();
    return c.json({ ...account, status, ownerName, ownerSurname: surnames.join(' ') });
  });
