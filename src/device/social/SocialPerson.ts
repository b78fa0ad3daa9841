/** Profile of a user who has signed in with a social provider. */
export interface SocialPerson {
  /** Proves the user's identity to our service. */
  token: string;
  name?: string;
  surname?: string;
  email?: string;
}

/** Converts the response of a provider. Throws if there is no token. */
export function socialPerson(
  token: string | null | undefined,
  { name, surname, email }: Record<'name' | 'surname' | 'email', string | null | undefined>,
): SocialPerson {
  if (!token) throw new Error('The provider gave no token');
  return { token, name: name ?? undefined, surname: surname ?? undefined, email: email ?? undefined };
}
