import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { failureText } from '@/services/failureText';
import { updateSharingPost } from './requests';
import { useWizard } from './useWizard';
import { useWizardTexts } from './useWizardTexts';

/** Updates the new group. On failure, shows an error and resolves to false. */
export function useUpdateGroup() {
  const { t } = useWizardTexts();
  const { setError } = useMicroFrontend();
  const wizard = useWizard();

  return async (changes: { cover: string; description?: string }): Promise<boolean> => {
    const { group } = wizard.draft;
    if (!group) return false;
    try {
      wizard.updateDraft({ group: await updateSharingPost({ group, ...changes }) });
      return true;
    } catch (failure) {
      setError(failureText(failure, t('Create.customUpload.error')));
      return false;
    }
  };
}
