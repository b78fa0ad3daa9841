import { askForPicture } from '@/device/askForPicture';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { failureText } from '@/services/failureText';
import { useWizardTexts } from './useWizardTexts';

/** Asks the user for a picture, and gives it as an address. Nothing when there is none. */
export function useTakeCover(): () => Promise<string | undefined> {
  const { t } = useWizardTexts();
  const { setError } = useMicroFrontend();
  return async () => {
    const picture = await askForPicture((problem, failure) =>
      setError(problem === 'code' ? failureText(failure) : t(`Create.upload.${problem}`)),
    );
    return picture?.dataUrl;
  };
}
