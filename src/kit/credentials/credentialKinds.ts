import type { SecretType } from '@/services/groups/Group';

/** What a group shares: a log-in, or an invitation link with the address that all members name. */
export interface VaultItem {
  username: string;
  password: string;
  street: string;
  cap: string;
  city: string;
  /** The service's address, or the invitation. */
  link: string;
}

/** The kinds of credentials that have a form. */
const KINDS = ['USERNAME_AND_PASSWORD', 'ADDRESS'] as const;
export type CredentialKind = (typeof KINDS)[number];

/** A service names the kinds that it allows in a list or a record. */
export const credentialKinds = (
  allowed: readonly SecretType[] | Record<string, SecretType> | null | undefined,
): CredentialKind[] => KINDS.filter((kind) => Object.values(allowed ?? {}).includes(kind));

type Field = keyof VaultItem;

/** What the vault shows and keeps of a kind. A service with an address of its own needs none typed. */
export function fieldsOf(kind: SecretType | null | undefined, hasOwnAddress: boolean): Field[] {
  if (kind === 'ADDRESS') return ['street', 'cap', 'city', 'link'];
  if (kind !== 'USERNAME_AND_PASSWORD') return [];
  return hasOwnAddress ? ['username', 'password'] : ['username', 'password', 'link'];
}
