import { imageUrl } from '@/services/imageUrl';
import { normaliseCdnAddress } from './cdnAddress';
import defaultAvatar from './defaultAvatar.svg?inline';

export { defaultAvatar };

/** Whether this is the API's placeholder for users without a photo. */
export const isDefaultAvatar = (url: string | null | undefined): boolean =>
  url?.endsWith('avatars/default-avatar.png') === true;

/**
 * URL of a picture in any of the formats that records contain. The placeholder for users without a photo is
 * bundled with the app.
 */
export const pictureUrl = (url: string | null | undefined): string | undefined =>
  isDefaultAvatar(url) ? defaultAvatar : normaliseCdnAddress(imageUrl(url)) || undefined;
