import type { SocialPerson } from '../../seeds/access.ts';
import type { Account } from '../../seeds/accounts.ts';
import { state } from '../../state.ts';

export const socialIdOf = { GOOGLE: 'googleId', FACEBOOK: 'facebookId', APPLE: 'appleId' } as const;

export const findPerson = (provider: unknown, token: unknown): SocialPerson | undefined =>
  state.socialPeople.find((one) => one.provider === provider && one.token === token);

/**
 * The account of somebody whom a provider vouches for: the linked one, or the one with the same e-mail address.
 * An address that nobody has confirmed proves nothing, so it links no account.
 */
export function accountOf(person: SocialPerson): Account | undefined {
  const field = socialIdOf[person.provider];
  const linked = state.accounts.find((one) => one[field] === person.id);
  if (linked) return linked;
  const namesake = state.accounts.find((one) => one.emailVerified && one.email === person.email);
  if (namesake) namesake[field] = person.id;
  return namesake;
}
