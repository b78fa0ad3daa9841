import { Hono } from 'hono';
import type { Env } from '../env.ts';
import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import { signedIn } from '../signedIn.ts';
import { state } from '../state.ts';

const currencyOf = ({ marketCountry }: Account) => state.currencies[marketCountry] ?? 'EUR';

/** Wallet, card and what the payment provider wants to know. */
export const financial = new Hono<Env>()
  .get('/wallet/getWalletBalance', signedIn, (c) => {
    const { available, blocked } = state.wallets[c.var.account.id] ?? { available: 0, blocked: 0 };
    const money = (cents: number) => ({ value: cents / 100, currency: currencyOf(c.var.account) });
    return c.json({
      availableBalance: money(available),
      blockedCreditBalance: money(blocked),
      totalBalance: money(available + blocked),
    });
  })

  .get('/findCard', signedIn, (c) => c.json(state.cards[c.var.account.id] ?? {}))

  .get('/getStripeInfo', signedIn, (c) =>
    c.json({ marketCurrency: currencyOf(c.var.account), apiKey: 'pk_test_sandbox' }),
  )

  .get('/checkIsJoinerAndHasNotCard', signedIn, (c) => {
    const { id, postJoined } = c.var.account;
    return c.json(postJoined > 0 && !state.cards[id]);
  })

  .get('/requirements', signedIn, (c) => c.json(state.requirements[c.var.account.id] ?? []))

  .get('/latam/info', signedIn, (c) =>
    c.json(state.closedMarkets[c.var.account.id] ?? { cluster: 'NOT_IN', canAskPayout: false }),
  )

  /** Which of the given users are known to be who they say. */
  .post('/verified', signedIn, (c) => {
    const { body } = c.var;
    if (!Array.isArray(body)) refuse(400, 'INVALID_IDS');
    const verified = state.accounts.filter((one) => one.emailVerified && one.cellphone);
    return c.json(verified.map(({ id }) => id).filter((id) => body.includes(id)));
  });
