import { fileOfDataUrl } from '@/lib/fileOfDataUrl';

/** A cover is an address: of a picture that others have, or one that holds the user's own. */
export const isOwnPicture = (cover: string): boolean => cover.startsWith('data:');

/** The user's own picture, as it is sent. */
export function pictureFile(cover: string): File {
  const format = /^data:image\/(\w+)/.exec(cover)?.[1] ?? 'jpeg';
  return fileOfDataUrl(cover, `image.${format}`);
}
