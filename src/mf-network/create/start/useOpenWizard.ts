import { useLocation, useNavigate } from 'react-router';
import { address } from '@/lib/address';
import { dispatchPixel } from '@/services/pixel';

/** Leads from the choice of a service to its wizard. The way back from there leads here by itself. */
export function useOpenWizard(): (tag: string) => void {
  const navigate = useNavigate();
  // It may name a promotion.
  const { search } = useLocation();
  return (tag) => {
    dispatchPixel('click-app-create-group-button');
    void navigate({ pathname: address`/create/${tag}`, search }, { replace: true });
  };
}
