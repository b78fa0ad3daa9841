import { pickPicture } from '@/device/pickPicture';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { failureText } from '@/services/failureText';
import { useWizardTexts } from './useWizardTexts';

/** Lets the user pick a picture. Resolves to its data URL, or to undefined if none was picked. */
export function usePickCover(): () => Promise<string | undefined> {
  const { t } = useWizardTexts();
  const { setError } = useMicroFrontend();
  return async () => {
    const picture = await pickPicture(
      (problem, failure) =>
        setError(problem === 'code' ? failureText(failure) : t(`Create.upload.${problem}`)),
      {
        promptLabelHeader: t('Create.upload.title'),
        promptLabelPhoto: t('Create.upload.library'),
        promptLabelPicture: t('Create.upload.camera'),
        promptLabelCancel: t('Create.cancel'),
      },
    );
    return picture?.dataUrl;
  };
}
