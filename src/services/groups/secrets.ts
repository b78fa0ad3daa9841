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

/**
 * Whether a group has saved credentials. An empty response counts as true, so that the owner doesn't
 * overwrite them by mistake.
 */
export async function hasSavedSecret(groupId: number | string): Promise<boolean | ErrorValue> {
  const path = address`sharing/secrets/sharingPostHasSecret/${groupId}`;
  const reply = await umsClient.get<boolean | '' | null>(path);
  return isError(reply) ? reply : reply !== false;
}

export async function fetchSavedSecret(groupId: number | string): Promise<SecretReply | ErrorValue> {
  const reply = await umsClient.get<SecretReply | '' | null>(address`sharing/secrets/getSecrets/${groupId}`);
  return reply || AppError.create({ message: 'The credentials are empty' });
}

/** Fetches a group's credentials, or undefined if none are saved. */
export async function fetchSecret(groupId: number | string): Promise<SecretReply | undefined | ErrorValue> {
  const hasSecret = await hasSavedSecret(groupId);
  if (isError(hasSecret)) return hasSecret;
  return hasSecret ? fetchSavedSecret(groupId) : undefined;
}

/** Saves a group's credentials. If the response gets lost, compares them with what the service has saved. */
export function saveSecret(groupId: number | string, item: object, secretType: SecretType | undefined) {
  const secret = JSON.stringify(item);
  return confirmChange(
    umsClient.post('sharing/secrets/setSecrets', { sharingPostId: String(groupId), secret, secretType }),
    async () => {
      const held = await fetchSecret(groupId);
      return isError(held) ? undefined : Boolean(held?.secret.includes(secret));
    },
  );
}
