import { normaliseCdnAddress } from './cdnAddress';
import defaultAvatar from './defaultAvatar.svg?inline';

export { defaultAvatar };

/** Where a picture is fetched; the one of people without a photo comes with the app. */
export function pictureAddress(address: string | null | undefined): string | undefined {
  if (address?.endsWith('avatars/default-avatar.png')) return defaultAvatar;
  return normaliseCdnAddress(address ?? undefined) || undefined;
}
