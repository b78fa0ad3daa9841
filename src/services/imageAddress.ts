import { settings } from './settings';

/** Some services know pictures by their place in the image store alone. */
export const imageAddress = (path: string | null | undefined): string | undefined =>
  !path || /^([a-z]+:|\/)/i.test(path) ? (path ?? undefined) : settings.IMAGE_CDN + path;
