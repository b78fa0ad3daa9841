import { muteOptionalPrompts } from '@/device/promptQueue';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { address } from '@/lib/address';
import { useWizard } from './useWizard';

/** Goes to the page of the group that was opened. The way back from there doesn't lead here again. */
export function useLeaveForGroup(): () => void {
  const navigateToUrl = useNavigateToUrl();
  const wizard = useWizard();
  return () => {
    const { group } = wizard.draft;
    if (!group) return;
    const place = address`/post/${group.id}`;
    muteOptionalPrompts(place);
    navigateToUrl(place, { replace: true });
  };
}
