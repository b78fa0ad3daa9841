import { type Context, Hono } from 'hono';
import { limitAttempts } from '../../attempts.ts';
import type { Env } from '../../env.ts';
import { refuse } from '../../refuse.ts';
import type { SocialPerson } from '../../seeds/access.ts';
import type { Account } from '../../seeds/accounts.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findPerson, socialIdOf } from './socialPeople.ts';

/** Links the account with the provider whose token it brings, unless that one belongs to another account. */
function linkPerson(account: Account, provider: SocialPerson['provider'], token: unknown): SocialPerson {
  const person = findPerson(provider, token) ?? refuse(400, 'INVALID_TOKEN');
  const field = socialIdOf[provider];
  if (state.accounts.some((one) => one !== account && one[field] === person.id))
    refuse(409, `${provider}_ID_ALREADY_CONNECTED`);
  const message = `IMPORT_LIMITER_EXCEPTION_${provider}`;
  limitAttempts(`${message} ${account.id}`, { allowed: 5, minutes: 180, message });
  account[field] = person.id;
  return person;
}

const found = (c: Context<Env & { Variables: { account: Account } }>, provider: SocialPerson['provider']) => {
  const { account } = c.var;
  const { knows } = linkPerson(account, provider, c.req.query('token'));
  return c.json(knows.filter((id) => id !== account.id).map((userId) => ({ userId, provider })));
};

/** Who of somebody's address book elsewhere has an account here. */
export const addressBooks = new Hono<Env>()
  .post('/findGoogleContacts', signedIn, (c) => found(c, 'GOOGLE'))
  .post('/findFacebookContacts', signedIn, (c) => found(c, 'FACEBOOK'));
