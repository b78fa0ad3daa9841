import { address } from '@/lib/address';
import { AppError, type ErrorValue, isError } from '../AppError';
import { umsClient } from '../clients';
import { confirmChange } from '../confirmChange';
import type { SecretType } from './Group';

export interface SecretReply {
  /** The credentials as JSON. */
  secret: string;
  hasSeenSecrets?: boolean;
}

/** Only a plain no says that there are none: else an owner would fill the vault anew, and lose what it holds. */
export async function askWhetherSaved(groupId: number | string): Promise<boolean | ErrorValue> {
  const path = address`sharing/secrets/sharingPostHasSecret/${groupId}`;
  return (await umsClient.get<boolean | null>(path)) ?? true;
}

/** The credentials of a group that has saved some. */
export async function fetchSavedSecret(groupId: number | string): Promise<SecretReply | ErrorValue> {
  const reply = await umsClient.get<SecretReply | null>(address`sharing/secrets/getSecrets/${groupId}`);
  return reply ?? AppError.create({ message: 'The credentials are empty' });
}

/** Undefined when the group has saved nothing. */
export async function fetchSecret(groupId: number | string): Promise<SecretReply | undefined | ErrorValue> {
  const hasSecret = await askWhetherSaved(groupId);
  if (isError(hasSecret)) return hasSecret;
  return hasSecret ? fetchSavedSecret(groupId) : undefined;
}

/** Keeps a group's credentials. When the answer gets lost, what the service holds tells whether it has them. */
export function saveSecret(groupId: number | string, item: object, secretType: SecretType | undefined) {
  const secret = JSON.stringify(item);
  return confirmChange(
    umsClient.post('sharing/secrets/setSecrets', { sharingPostId: String(groupId), secret, secretType }),
    async () => {
      const held = await fetchSecret(groupId);
      return isError(held) ? undefined : held?.secret === secret;
    },
  );
}
