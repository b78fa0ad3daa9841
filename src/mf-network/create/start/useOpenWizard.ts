import { useLocation, useNavigate } from 'react-router';
import { urlPath } from '@/lib/urls';
import { dispatchPixel } from '@/services/pixel';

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
    void navigate({ pathname: urlPath`/create/${tag}`, search }, { replace: true });
  };
}
