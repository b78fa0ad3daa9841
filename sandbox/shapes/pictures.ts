import type { Account } from '../seeds/accounts.ts';

const IMAGES = '/_sandbox/outside/images/';

export const imageUrl = (path: string) => (/^https?:/.test(path) ? path : IMAGES + path);

/** The app recognises the default avatar by its file name. */
export const pictureOf = ({ image }: Pick<Account, 'image'>): string =>
  imageUrl(image ?? 'avatars/default-avatar.png');

/** Logo of a service, without background. */
export const serviceLogo = (tag: string): string => imageUrl(`services/${tag}.svg`);

export const serviceCover = (tag: string): string => imageUrl(`covers/${tag}.svg`);

/** Reverses `imageUrl`. */
export const storedPath = (url: string): string => url.replace(/^.*\/_sandbox\/outside\/images\//, '');
