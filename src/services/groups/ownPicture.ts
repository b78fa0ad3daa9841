import { fileOfDataUrl } from '@/lib/fileOfDataUrl';

/** A cover is the URL of a library picture, or a data URL of the user's own picture. */
export const isOwnPicture = (cover: string): boolean => cover.startsWith('data:');

export function pictureFile(cover: string): File {
  const format = /^data:image\/(\w+)/.exec(cover)?.[1] ?? 'jpeg';
  return fileOfDataUrl(cover, `image.${format}`);
}
