import { toResult } from '@/services/AppError';
import { chooseFile } from './chooseFile';
import type { PickedImage, pickImage } from './imagePicker';
import { isNative } from './platform';

/** Largest file that the services accept, in megabytes. */
export const MAX_PICTURE_MB = 2;

/** `code`: the picture picker couldn't be loaded. `failed`: any other error. */
export type PictureProblem = 'code' | 'size' | 'denied' | 'notImage' | 'failed';

interface PickPictureOptions extends NonNullable<Parameters<typeof pickImage>[0]> {
  /** Offers the camera wherever possible, for pictures that most users still have to take. */
  needsCamera?: boolean;
}

/**
 * Lets the user choose a picture, compressed to the size that the services accept. Returns undefined if the
 * user cancels or an error occurs. Only errors are passed to `onError`.
 */
export async function pickPicture(
  onError: (problem: PictureProblem, failure: unknown) => void,
  { needsCamera, ...options }: PickPictureOptions = {},
): Promise<PickedImage | undefined> {
  const chosenFile = isNative() ? undefined : chooseFile(needsCamera);
  const [loadFailure, picker] = await toResult(import('./imagePicker'));
  if (!picker) {
    onError('code', loadFailure);
    return undefined;
  }
  const compress = { maxSizeMB: MAX_PICTURE_MB };
  const [failure, picture] = await toResult(picker.pickImage({ ...options, compress, chosen: chosenFile }));
  if (picture || picker.isUserCancelled(failure) || picker.isNoImagePicked(failure)) return picture;
  console.warn('A picture could not be taken', failure);
  if (picker.isSizeLimitExceeded(failure)) onError('size', failure);
  else if (picker.isAccessDenied(failure)) onError('denied', failure);
  else onError(picker.isNotImage(failure) ? 'notImage' : 'failed', failure);
  return undefined;
}
