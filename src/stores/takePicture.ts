import { askForPicture, LARGEST_PICTURE } from '@/device/askForPicture';
import type { PickedImage } from '@/device/imagePicker';
import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import { translate } from '@/i18n/Translate';
import { ToastStore } from './ToastStore';

/**
 * Asks the user for a picture that the services take. Nothing when there is none; `failureText` names the text in "Error"
 * that says so where nobody knows more.
 */
export const takePicture = (failureText: string): Promise<PickedImage | undefined> =>
  askForPicture(
    (problem, failure) => {
      // Some of the texts name the reason.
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
