import type { TextKey } from '@/i18n/Texts';
import { Translate } from '@/i18n/Translate';
import { settle } from '@/services/settle';
import { useFeedback } from '@/ui/messages/useFeedback';
import { findRequirement, type RequirementType } from '../FinancialAccount';
import { FinancialApi } from '../FinancialApi';
import { refusalText } from '../refusalText';
import { useFinancialContext } from './FinancialAccountContext';

interface HandedIn {
  /** The texts that tell how it went. */
  success: TextKey;
  failure: TextKey;
  /** Leads on, unless the user has gone elsewhere meanwhile. */
  leave: () => void;
}

/** The provider looks at it, or has done so already. */
async function isTaken(type: RequirementType): Promise<boolean> {
  const status = findRequirement(type, await FinancialApi.getAccount())?.status;
  return status === 'PENDING' || status === 'VERIFIED';
}

/** For the forms of the verification: hands in what the payment provider asks for, and tells how that went. */
export function useHandIn(type: RequirementType, { success, failure: general, leave }: HandedIn) {
  const { invalidateData } = useFinancialContext();
  const feedback = useFeedback();

  return async (send: () => Promise<unknown>) => {
    const { pathname } = window.location;
    try {
      await settle(send(), () => isTaken(type));
    } catch (failure) {
      const message = refusalText(failure, general);
      if (message) feedback?.showFeedback({ severity: 'error', message });
      return;
    }
    feedback?.showFeedback({ severity: 'success', message: <Translate name={success} /> });
    invalidateData();
    if (window.location.pathname === pathname) leave();
  };
}
