export interface SocialProfile {
  token: string;
  name?: string;
  surname?: string;
  email?: string;
}

/** Throws if the provider sent no token. */
export function toSocialProfile(
  token: string | null | undefined,
  { name, surname, email }: Record<'name' | 'surname' | 'email', string | null | undefined>,
): SocialProfile {
  if (!token) throw new Error('The provider returned no token');
  return { token, name: name ?? undefined, surname: surname ?? undefined, email: email ?? undefined };
}
