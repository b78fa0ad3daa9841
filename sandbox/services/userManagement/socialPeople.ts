import type { SocialPerson } from '../../seeds/access.ts';
import type { Account } from '../../seeds/accounts.ts';
import { state } from '../../state.ts';

export const socialIdOf = { GOOGLE: 'googleId', FACEBOOK: 'facebookId', APPLE: 'appleId' } as const;

export const findPerson = (provider: unknown, token: unknown): SocialPerson | undefined =>
  state.socialPeople.find((one) => one.provider === provider && one.token === token);

/** Enables the log-in with a social account, and unlinks accounts that have only imported its contacts. */
export function enableSocialLogIn(account: Account, { provider, id }: SocialPerson): void {
  const field = socialIdOf[provider];
  for (const one of state.accounts)
    if (one[field] === id && !one.socialLogInIds.includes(id)) one[field] = null;
  if (!account.socialLogInIds.includes(account[field] ?? '')) account[field] = id;
  if (!account.socialLogInIds.includes(id)) account.socialLogInIds.push(id);
}

/**
 * Finds the account that a social log-in opens: the one it is enabled for, or the one with the same verified
 * email address. Links made by a contact import don't count, because a stolen session could create them.
 */
export function accountOf(person: SocialPerson): Account | undefined {
  const account = state.accounts.find(({ socialLogInIds }) => socialLogInIds.includes(person.id));
  if (account) return account;
  const namesake = state.accounts.find((one) => one.emailVerified && one.email === person.email);
  if (namesake) enableSocialLogIn(namesake, person);
  return namesake;
}
