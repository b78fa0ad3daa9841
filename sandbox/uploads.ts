import { refuse } from './refuse.ts';
import { state } from './state.ts';
import { newId } from './world/newId.ts';

const TYPES = ['image/png', 'image/jpeg', 'image/webp', 'image/gif'];
const MAX_BYTES = 5 * 1024 * 1024;

export function assertPicture(file: unknown): asserts file is File {
  if (!(file instanceof File) || !TYPES.includes(file.type) || file.size > MAX_BYTES) {
    refuse(400, 'INVALID_PICTURE');
  }
}

/** Stores an uploaded picture and returns its path on the image service. */
export async function storePicture(file: unknown): Promise<string> {
  assertPicture(file);
  const path = `uploads/${newId()}`;
  state.uploads[path] = { type: file.type, bytes: new Uint8Array(await file.arrayBuffer()) };
  return path;
}
