import type { Account } from '../seeds/accounts.ts';

/** The image service of the sandbox. */
const IMAGES = '/_sandbox/outside/images/';

export const imageAddress = (path: string) => (/^https?:/.test(path) ? path : IMAGES + path);

/** Who has no picture gets the address of the common one, which the app knows by its name. */
export const pictureOf = ({ image }: Pick<Account, 'image'>): string =>
  imageAddress(image ?? 'avatars/default-avatar.png');

/** By which people know a service. Nothing stands before it. */
export const servicePicture = (tag: string): string => imageAddress(`services/${tag}.svg`);

export const serviceCover = (tag: string): string => imageAddress(`covers/${tag}.svg`);

/** The part that is stored of an address which the app sends back. */
export const storedPath = (address: string): string =>
  address.replace(/^.*\/_sandbox\/outside\/images\//, '');
