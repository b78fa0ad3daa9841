import { toResult } from '@/services/AppError';
import { chooseFile } from './chooseFile';
import type { PickedImage, pickImage } from './imagePicker';
import { isNative } from './platform';

/** What the services take, in megabytes. */
export const LARGEST_PICTURE = 2;

/** Why there is no picture: `code` where a part of the app is missing, `failed` where nobody knows more. */
export type PictureProblem = 'code' | 'size' | 'denied' | 'notImage' | 'failed';

/** Asks the user for a picture that the services take. Nothing when there is none; `say` hears why, unless the user has none. */
export async function askForPicture(
  say: (problem: PictureProblem, failure: unknown) => void,
  options?: Parameters<typeof pickImage>[0],
): Promise<PickedImage | undefined> {
  const chosen = isNative() ? undefined : chooseFile();
  const [missing, picker] = await toResult(import('./imagePicker'));
  if (!picker) {
    say('code', missing);
    return undefined;
  }
  const compress = { maxSizeMB: LARGEST_PICTURE };
  const [failure, picture] = await toResult(picker.pickImage({ ...options, compress, chosen }));
  if (picture || picker.isUserCancelled(failure) || picker.isNoImagePicked(failure)) return picture;
  console.warn('A picture could not be taken', failure);
  if (picker.isSizeLimitExceeded(failure)) say('size', failure);
  else if (picker.isAccessDenied(failure)) say('denied', failure);
  else say(picker.isNotImage(failure) ? 'notImage' : 'failed', failure);
  return undefined;
}
