import type { SecretType } from '@/services/groups/Group';

/** Credentials of a group: a login, or an invitation link with the address that all members have to enter. */
export interface VaultItem {
  username: string;
  password: string;
  street: string;
  cap: string;
  city: string;
  /** URL of the service, or the invitation link. */
  link: string;
}

const KINDS = ['USERNAME_AND_PASSWORD', 'ADDRESS'] as const;
export type CredentialKind = (typeof KINDS)[number];

/** Kinds of credentials that the shared service allows. The API lists them in an array or a record. */
export const credentialKinds = (
  allowedTypes: readonly SecretType[] | Record<string, SecretType> | null | undefined,
): CredentialKind[] => KINDS.filter((kind) => Object.values(allowedTypes ?? {}).includes(kind));

type FieldName = keyof VaultItem;

/** Fields of a kind of credentials. A login needs no link if the service has a known URL. */
export function fieldsOf(kind: SecretType | null | undefined, hasKnownUrl: boolean): FieldName[] {
  if (kind === 'ADDRESS') return ['street', 'cap', 'city', 'link'];
  if (kind !== 'USERNAME_AND_PASSWORD') return [];
  return hasKnownUrl ? ['username', 'password'] : ['username', 'password', 'link'];
}
