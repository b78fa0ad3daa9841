import { imageAddress } from '@/services/imageAddress';
import { normaliseCdnAddress } from './cdnAddress';
import defaultAvatar from './defaultAvatar.svg?inline';

export { defaultAvatar };

/** Whether it is the services' picture of people without a photo. */
export const isDefaultAvatar = (address: string | null | undefined): boolean =>
  address?.endsWith('avatars/default-avatar.png') === true;

/** Where a picture is fetched, however its record has it; the one of people without a photo comes with the app. */
export const pictureAddress = (address: string | null | undefined): string | undefined =>
  isDefaultAvatar(address) ? defaultAvatar : normaliseCdnAddress(imageAddress(address)) || undefined;
