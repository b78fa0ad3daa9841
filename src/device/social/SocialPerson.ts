/** Somebody who has signed in with a provider. */
export interface SocialPerson {
  /** Proves to our service who it is. */
  token: string;
  name?: string;
  surname?: string;
  email?: string;
}

/** What a provider answered; without a token there is nothing to go on with. */
export function socialPerson(
  token: string | null | undefined,
  { name, surname, email }: Record<'name' | 'surname' | 'email', string | null | undefined>,
): SocialPerson {
  if (!token) throw new Error('The provider gave no token');
  return { token, name: name ?? undefined, surname: surname ?? undefined, email: email ?? undefined };
}
