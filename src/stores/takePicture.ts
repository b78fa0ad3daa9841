import type { PickedImage } from '@/device/imagePicker';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ToastStore } from './ToastStore';

const MOST_MB = 2;

/**
 * Asks the user for a picture that the services take. Nothing when there is none; `failureText` names the text in "Error"
 * that says so, unless the user has changed his mind.
 */
export async function takePicture(failureText: string): Promise<PickedImage | undefined> {
  const labels = {
    promptLabelHeader: LanguageStore.get('ImagePicker.title'),
    promptLabelPhoto: LanguageStore.get('ImagePicker.library'),
    promptLabelPicture: LanguageStore.get('ImagePicker.camera'),
    promptLabelCancel: LanguageStore.get('ImagePicker.cancel'),
  };
  try {
    const { pickImage } = await import('@/device/imagePicker');
    return await pickImage({ ...labels, compress: { maxSizeMB: MOST_MB } });
  } catch (failure) {
    const picker = await import('@/device/imagePicker');
    const { isAccessDenied, isNoImagePicked, isSizeLimitExceeded, isUserCancelled } = picker;
    if (isSizeLimitExceeded(failure)) ToastStore.error('ImageUpload.size', [`${MOST_MB}MB`]);
    else if (isAccessDenied(failure)) ToastStore.error('ImageUpload.denied');
    else if (!isUserCancelled(failure) && !isNoImagePicked(failure)) ToastStore.error(failureText);
    return undefined;
  }
}
