import { Camera, CameraResultType, CameraSource, type ImageOptions } from '@capacitor/camera';
import imageCompression, { type Options as CompressOptions } from 'browser-image-compression';
import { fileOfDataUrl } from '@/lib/fileOfDataUrl';
import { chooseFile } from './chooseFile';
import { isNative } from './platform';

export interface PickedImage {
  file: File;
  dataUrl: string;
  /** The same address: whoever shows the picture takes it as it is. */
  base64: string;
}

/** How large a picture may be that the services take. */
type SizeLimit = Required<Pick<CompressOptions, 'maxSizeMB'>>;

interface PickOptions extends Partial<ImageOptions> {
  compress?: SizeLimit;
  /** What is being chosen in a browser already. */
  chosen?: Promise<File | undefined> | undefined;
}

const MEGABYTE = 1024 * 1024;

/** No screen shows one larger. */
const compression: CompressOptions = { maxWidthOrHeight: 1024, maxIteration: 10, useWebWorker: false };

class SizeLimitExceededError extends Error {
  constructor() {
    super('Size limit exceeded');
  }
}

const says = (failure: unknown, words: string): boolean =>
  String((failure as Error | undefined)?.message).includes(words);

export const isSizeLimitExceeded = (failure: unknown): boolean => failure instanceof SizeLimitExceededError;
export const isUserCancelled = (failure: unknown): boolean => says(failure, 'User cancelled');
/** The phone doesn't let the app use its camera or its photos. */
export const isAccessDenied = (failure: unknown): boolean => says(failure, 'denied access');
/** The file is of a kind that the browser can't show. */
export const isNotImage = (failure: unknown): boolean => says(failure, 'not an image');
export const isNoImagePicked = (failure: unknown): boolean => says(failure, 'No image picked');

function toPicked(dataUrl: string, format: string): PickedImage {
  const type = `image/${format.replace('jpeg', 'jpg')}`;
  return { file: fileOfDataUrl(dataUrl, `image.${format}`, type), dataUrl, base64: dataUrl };
}

/** Browsers that protect against fingerprinting give back stripes in place of what was drawn. */
function keepsDrawings(): boolean {
  const context = document.createElement('canvas').getContext('2d');
  if (!context) return false;
  context.fillStyle = '#808080';
  context.fillRect(0, 0, 8, 8);
  // A little noise harms no picture.
  return context
    .getImageData(0, 0, 8, 8)
    .data.every((value, index) => index % 4 === 3 || Math.abs(value - 128) < 8);
}

/** Fails for a file that is no picture. */
async function shrink(file: File, limit: SizeLimit): Promise<File> {
  if (!keepsDrawings()) {
    await createImageBitmap(file);
    return file;
  }
  // Under the short name browsers don't know the type, and would make a photo a PNG of many times its size.
  const fileType = file.type.replace('jpg', 'jpeg');
  return imageCompression(file, { ...compression, ...limit, fileType });
}

/** Fails when the picture stays too large. */
export async function compressPickedImage(
  { file }: Pick<PickedImage, 'file'>,
  { maxSizeMB }: SizeLimit,
): Promise<PickedImage> {
  const compressed = await shrink(file, { maxSizeMB });
  if (compressed.size > maxSizeMB * MEGABYTE) throw new SizeLimitExceededError();
  const dataUrl = await imageCompression.getDataUrlFromFile(compressed);
  // Browsers get a blob back that only bears the name of a file.
  const small = new File([compressed], file.name, { type: compressed.type });
  return { file: small, dataUrl, base64: dataUrl };
}

/** The plugin's own chooser says nothing of a file that can't be read. */
async function readFile(file: File | undefined) {
  if (!file) throw new Error('User cancelled');
  const format = /png|gif/.exec(file.type)?.[0] ?? 'jpeg';
  return { dataUrl: await imageCompression.getDataUrlFromFile(file), format };
}

const takePhoto = (options: Partial<ImageOptions>) =>
  Camera.getPhoto({
    quality: 90,
    allowEditing: false,
    resultType: CameraResultType.DataUrl,
    source: CameraSource.Prompt,
    ...options,
  });

/** One picture, from the camera or the library of a phone, from the files of a browser. Fails when the user takes none. */
export async function pickImage({ compress, chosen, ...options }: PickOptions = {}): Promise<PickedImage> {
  const { dataUrl, format = '' } = isNative()
    ? await takePhoto(options)
    : await readFile(await (chosen ?? chooseFile()));
  if (!dataUrl) throw new Error('No image picked');
  const picked = toPicked(dataUrl, format);
  if (!compress) return picked;
  try {
    return await compressPickedImage(picked, compress);
  } catch (failure) {
    if (isSizeLimitExceeded(failure) || /^data:image\/(jpeg|png)/.test(dataUrl)) throw failure;
    throw new Error('The file is not an image', { cause: failure });
  }
}
