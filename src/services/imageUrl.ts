import { settings } from './settings';

/** Returns the full URL of an image. Some services only return its path in the image store. */
export const imageUrl = (path: string | null | undefined): string | undefined =>
  !path || /^([a-z]+:|\/)/i.test(path) ? (path ?? undefined) : settings.IMAGE_CDN + path;
