import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { useWizardTexts } from './useWizardTexts';

/** Asks the user for a picture, and gives it as an address. Nothing when there is none. */
export function useTakeCover(): () => Promise<string | undefined> {
  const { t } = useWizardTexts();
  const { setError } = useMicroFrontend();
  return async () => {
    try {
      const { pickImage } = await import('@/device/imagePicker');
      return (await pickImage({ compress: { maxSizeMB: 2 } })).dataUrl;
    } catch (failure) {
      const picker = await import('@/device/imagePicker');
      if (picker.isUserCancelled(failure) || picker.isNoImagePicked(failure)) return undefined;
      if (picker.isSizeLimitExceeded(failure)) setError(t('Create.upload.tooLarge'));
      else if (picker.isAccessDenied(failure)) setError(t('Create.upload.denied'));
      else setError(t('Create.upload.error'));
      return undefined;
    }
  };
}
