import { askForPicture, LARGEST_PICTURE } from '@/device/askForPicture';
import type { PickedImage } from '@/device/imagePicker';
import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import { translate } from '@/i18n/Translate';
import { ToastStore } from './ToastStore';

/**
 * Lets the user pick an image in a format that the services accept. Returns undefined if there is none.
 * `failureText` is a text key below "Error" for failures without a known reason.
 */
export const takePicture = (failureText: string): Promise<PickedImage | undefined> =>
  askForPicture(
    (problem, failure) => {
      // Some of the texts have a placeholder for the reason.
      const error = translate('Error.ImageUpload.unreadable');
      if (problem === 'code') ToastStore.failure(failure);
      else if (problem === 'size') ToastStore.error('ImageUpload.size', [`${LARGEST_PICTURE}MB`]);
      else if (problem !== 'failed') ToastStore.error(`ImageUpload.${problem}`);
      else ToastStore.error(translate(runtimeKey(`Error.${failureText}`), { error }), undefined, '', '');
    },
    {
      promptLabelHeader: LanguageStore.get('ImagePicker.title'),
      promptLabelPhoto: LanguageStore.get('ImagePicker.library'),
      promptLabelPicture: LanguageStore.get('ImagePicker.camera'),
      promptLabelCancel: LanguageStore.get('ImagePicker.cancel'),
    },
  );
