import { useLocation, useNavigate } from 'react-router';
import { forgetDraft, openDraft } from '@/kit/savedDraft';
import { urlPath } from '@/lib/urls';
import { dispatchPixel } from '@/services/pixel';
import type { Draft } from '../Draft';

/**
 * Opens the wizard for a service. Replaces the history entry, since the wizard's back button returns here
 * anyway.
 */
export function useOpenWizard(): (tag: string) => void {
  const navigate = useNavigate();
  // The query may contain a promotion.
  const { search } = useLocation();
  return (tag) => {
    dispatchPixel('click-app-create-group-button');
    // Users can have several custom groups. Once the last one was created, they want another.
    if (tag === 'custom' && openDraft<Draft>(tag).draft.group) forgetDraft(tag);
    void navigate({ pathname: urlPath`/create/${tag}`, search }, { replace: true });
  };
}
