import type { SocialPerson } from '../../seeds/access.ts';
import type { Account } from '../../seeds/accounts.ts';
import { state } from '../../state.ts';

export const socialIdFields = { GOOGLE: 'googleId', FACEBOOK: 'facebookId', APPLE: 'appleId' } as const;

export const findSocialPerson = (provider: unknown, token: unknown): SocialPerson | undefined =>
  state.socialPeople.find((one) => one.provider === provider && one.token === token);

/** Enables the log-in with a social account, and unlinks accounts that have only imported its contacts. */
export function enableSocialLogIn(account: Account, { provider, id }: SocialPerson): void {
  const field = socialIdFields[provider];
  for (const otherAccount of state.accounts)
    if (otherAccount[field] === id && !otherAccount.socialLogInIds.includes(id)) otherAccount[field] = null;
  if (!account.socialLogInIds.includes(account[field] ?? '')) account[field] = id;
  if (!account.socialLogInIds.includes(id)) account.socialLogInIds.push(id);
}

/**
 * Finds the account that a social log-in opens: the one it is enabled for, or the one with the same verified
 * email address. Links made by a contact import don't count, because a stolen session could create them.
 */
export function accountForSocialLogIn(person: SocialPerson): Account | undefined {
  const account = state.accounts.find(({ socialLogInIds }) => socialLogInIds.includes(person.id));
  if (account) return account;
  const accountWithEmail = state.accounts.find((one) => one.emailVerified && one.email === person.email);
  if (accountWithEmail) enableSocialLogIn(accountWithEmail, person);
  return accountWithEmail;
}
