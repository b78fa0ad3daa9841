import type { SocialPerson } from '../../seeds/access.ts';
import type { Account } from '../../seeds/accounts.ts';
import { state } from '../../state.ts';

export const socialIdOf = { GOOGLE: 'googleId', FACEBOOK: 'facebookId', APPLE: 'appleId' } as const;

export const findPerson = (provider: unknown, token: unknown): SocialPerson | undefined =>
  state.socialPeople.find((one) => one.provider === provider && one.token === token);

/** Lets somebody in by the provider from now on. Whoever has only brought that person's contacts is linked no more. */
export function openBy(account: Account, { provider, id }: SocialPerson): void {
  const field = socialIdOf[provider];
  for (const one of state.accounts) if (one[field] === id && !one.opensBy.includes(id)) one[field] = null;
  if (!account.opensBy.includes(account[field] ?? '')) account[field] = id;
  if (!account.opensBy.includes(id)) account.opensBy.push(id);
}

/**
 * The account of somebody whom a provider vouches for: the one that opens by it, or the one with the same e-mail address.
 * An address that nobody has confirmed proves nothing. Neither does a link: whoever holds a session for a moment can make one.
 */
export function accountOf(person: SocialPerson): Account | undefined {
  const known = state.accounts.find(({ opensBy }) => opensBy.includes(person.id));
  if (known) return known;
  const namesake = state.accounts.find((one) => one.emailVerified && one.email === person.email);
  if (namesake) openBy(namesake, person);
  return namesake;
}
