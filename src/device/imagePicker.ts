// Must come first: `browser-image-compression` looks for `FileReader` when it loads.
import './blobReader';
import { Camera, CameraResultType, CameraSource, type ImageOptions } from '@capacitor/camera';
import imageCompression, { type Options as CompressOptions } from 'browser-image-compression';
import { fileOfDataUrl } from '@/lib/fileOfDataUrl';
import { chooseFile } from './chooseFile';
import { isNative } from './platform';

export interface PickedImage {
  file: File;
  dataUrl: string;
  /** Same as `dataUrl`, under the name that the group forms use. */
  base64: string;
}

type SizeLimit = Required<Pick<CompressOptions, 'maxSizeMB'>>;

interface PickOptions extends Partial<ImageOptions> {
  compress?: SizeLimit;
  /** File that the user is already choosing, in browsers. */
  chosen?: Promise<File | undefined> | undefined;
}

const MEGABYTE = 1024 * 1024;

/** The app never shows larger pictures. */
const MAX_SIDE = 1024;
/** The width that long screenshots keep, such as those of a receipt: narrower ones can't be read. */
const READABLE_WIDTH = 512;
const compression: CompressOptions = { maxIteration: 10, useWebWorker: false };

/** Largest canvas of iPads before iPadOS 18. What is drawn on a larger one gets lost. */
const MAX_CANVAS_PIXELS = 4096 * 4096;

class SizeLimitExceededError extends Error {
  constructor() {
    super('Size limit exceeded');
  }
}

const hasMessage = (failure: unknown, text: string): boolean =>
  String((failure as Error | undefined)?.message).includes(text);

export const isSizeLimitExceeded = (failure: unknown): boolean => failure instanceof SizeLimitExceededError;
export const isUserCancelled = (failure: unknown): boolean => hasMessage(failure, 'User cancelled');
export const isAccessDenied = (failure: unknown): boolean => hasMessage(failure, 'denied access');
export const isNotImage = (failure: unknown): boolean => hasMessage(failure, 'not an image');
export const isNoImagePicked = (failure: unknown): boolean => hasMessage(failure, 'No image picked');

function toPickedImage(dataUrl: string, format: string): PickedImage {
  const type = `image/${format.replace('jpeg', 'jpg')}`;
  return { file: fileOfDataUrl(dataUrl, `image.${format}`, type), dataUrl, base64: dataUrl };
}

/**
 * Whether the browser returns the pixels that were drawn. With fingerprinting protection, they are random.
 */
function isCanvasReadable(): boolean {
  const context = document.createElement('canvas').getContext('2d');
  if (!context) return false;
  context.fillStyle = '#808080';
  context.fillRect(0, 0, 8, 8);
  // Some browsers only add a little noise, which doesn't matter.
  return context
    .getImageData(0, 0, 8, 8)
    .data.every((value, index) => index % 4 === 3 || Math.abs(value - 128) < 8);
}

async function loadPicture(file: File): Promise<HTMLImageElement> {
  // Much faster than a data URL.
  const url = URL.createObjectURL(file);
  return imageCompression.loadImage(url).finally(() => URL.revokeObjectURL(url));
}

/** `imageCompression` draws pictures in full size first, and takes iPads for computers, which can do that. */
async function fitCanvas(
  file: File,
  picture: HTMLImageElement,
  maxSide: number,
  type: string,
): Promise<File> {
  const { naturalWidth: width, naturalHeight: height } = picture;
  if (width * height <= MAX_CANVAS_PIXELS) return file;
  const canvas = document.createElement('canvas');
  const scale = maxSide / Math.max(width, height);
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return imageCompression.canvasToFile(canvas, type, file.name, file.lastModified);
}

/** Rejects if the file is not an image. */
async function shrink(file: File, limit: SizeLimit): Promise<File> {
  if (!isCanvasReadable()) {
    await createImageBitmap(file);
    return file;
  }
  // Browsers don't know "image/jpg", and would convert a photo to a much larger PNG.
  const fileType = file.type.replace('jpg', 'jpeg');
  const picture = await loadPicture(file);
  const maxWidthOrHeight = Math.max(
    MAX_SIDE,
    (READABLE_WIDTH * picture.naturalHeight) / picture.naturalWidth,
  );
  const drawableFile = await fitCanvas(file, picture, maxWidthOrHeight, fileType);
  return imageCompression(drawableFile, { ...compression, ...limit, maxWidthOrHeight, fileType });
}

export async function compressPickedImage(
  { file }: Pick<PickedImage, 'file'>,
  { maxSizeMB }: SizeLimit,
): Promise<PickedImage> {
  const compressedBlob = await shrink(file, { maxSizeMB });
  if (compressedBlob.size > maxSizeMB * MEGABYTE) throw new SizeLimitExceededError();
  const dataUrl = await imageCompression.getDataUrlFromFile(compressedBlob);
  // In browsers, `imageCompression` returns a blob with a name instead of a file.
  const compressedFile = new File([compressedBlob], file.name, { type: compressedBlob.type });
  return { file: compressedFile, dataUrl, base64: dataUrl };
}

/** Replaces the plugin's file chooser, which doesn't report unreadable files. */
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

/** Lets the user take or choose one picture. Rejects if the user cancels. */
export async function pickImage({
  compress,
  chosen: chosenFile,
  ...options
}: PickOptions = {}): Promise<PickedImage> {
  const { dataUrl, format = '' } = isNative()
    ? await takePhoto(options)
    : await readFile(await (chosenFile ?? chooseFile()));
  if (!dataUrl) throw new Error('No image picked');
  const pickedImage = toPickedImage(dataUrl, format);
  if (!compress) return pickedImage;
  try {
    return await compressPickedImage(pickedImage, compress);
  } catch (failure) {
    if (isSizeLimitExceeded(failure) || /^data:image\/(jpeg|png)/.test(dataUrl)) throw failure;
    throw new Error('The file is not an image', { cause: failure });
  }
}
