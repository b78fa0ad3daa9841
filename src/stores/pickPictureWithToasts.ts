import type { PickedImage } from '@/device/imagePicker';
import { MAX_PICTURE_MB, pickPicture } from '@/device/pickPicture';
import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import { translate } from '@/i18n/Translate';
import { ToastStore } from './ToastStore';

/**
 * Lets the user pick an image in a format that the services accept. Returns undefined if no image was picked.
 * `failureKey` is a text key below "Error" for failures without a known reason.
 */
export const pickPictureWithToasts = (
  failureKey: string,
  needsCamera = false,
): Promise<PickedImage | undefined> =>
  pickPicture(
    (problem, failure) => {
      // Some of the texts have a placeholder for the reason.
      const error = translate('Error.ImageUpload.unreadable');
      if (problem === 'code') ToastStore.failure(failure);
      else if (problem === 'size') ToastStore.error('ImageUpload.size', [`${MAX_PICTURE_MB}MB`]);
      else if (problem !== 'failed') ToastStore.error(`ImageUpload.${problem}`);
      else ToastStore.error(translate(runtimeKey(`Error.${failureKey}`), { error }), undefined, '', '');
    },
    {
      needsCamera,
      promptLabelHeader: LanguageStore.get('ImagePicker.title'),
      promptLabelPhoto: LanguageStore.get('ImagePicker.library'),
      promptLabelPicture: LanguageStore.get('ImagePicker.camera'),
      promptLabelCancel: LanguageStore.get('ImagePicker.cancel'),
    },
  );
