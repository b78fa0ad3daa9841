import type { SecretType } from '@/services/groups/Group';
import type { VaultItem } from '../post/Credentials';

/** The kinds of credentials that have a form. */
const KINDS = ['USERNAME_AND_PASSWORD', 'ADDRESS'] as const;
export type CredentialKind = (typeof KINDS)[number];

export const credentialKinds = (allowed: readonly SecretType[]): CredentialKind[] =>
  KINDS.filter((kind) => allowed.includes(kind));

type Field = keyof VaultItem;

/** What the vault shows and keeps of a kind. A service with an address of its own needs none typed. */
export function fieldsOf(kind: SecretType | null | undefined, hasOwnAddress: boolean): Field[] {
  if (kind === 'ADDRESS') return ['street', 'cap', 'city', 'link'];
  if (kind !== 'USERNAME_AND_PASSWORD') return [];
  return hasOwnAddress ? ['username', 'password'] : ['username', 'password', 'link'];
}
