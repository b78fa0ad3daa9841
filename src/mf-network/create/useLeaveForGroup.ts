import { muteOptionalPrompts } from '@/device/promptQueue';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { urlPath } from '@/lib/urls';
import { useWizard } from './useWizard';

/** Opens the page of the new group. Replaces the wizard in the history, so that back navigation skips it. */
export function useLeaveForGroup(): () => void {
  const navigateToUrl = useNavigateToUrl();
  const wizard = useWizard();
  return () => {
    const { group } = wizard.draft;
    if (!group) return;
    const path = urlPath`/post/${group.id}`;
    muteOptionalPrompts(path);
    navigateToUrl(path, { replace: true });
  };
}
