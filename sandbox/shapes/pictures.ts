import type { Account } from '../seeds/accounts.ts';

const IMAGES = '/_sandbox/outside/images/';

export const imageAddress = (path: string) => (/^https?:/.test(path) ? path : IMAGES + path);

/** The app recognises the default avatar by its file name. */
export const pictureOf = ({ image }: Pick<Account, 'image'>): string =>
  imageAddress(image ?? 'avatars/default-avatar.png');

/** Logo of a service, without background. */
export const servicePicture = (tag: string): string => imageAddress(`services/${tag}.svg`);

export const serviceCover = (tag: string): string => imageAddress(`covers/${tag}.svg`);

/** Reverses `imageAddress`. */
export const storedPath = (address: string): string =>
  address.replace(/^.*\/_sandbox\/outside\/images\//, '');
