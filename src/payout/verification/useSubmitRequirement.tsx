import type { TextKey } from '@/i18n/Texts';
import { Translate } from '@/i18n/Translate';
import { failureKind } from '@/services/AppError';
import { confirmChange } from '@/services/confirmChange';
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
export function useSubmitRequirement(type: RequirementType, { success, failure: general, leave }: HandedIn) {
  const { invalidateData } = useFinancialContext();
  const feedback = useFeedback();

  /**
   * Browsers send a request again by themselves, and the second one is refused. So is what comes after something else that
   * another device has handed in: `isOwn` tells them apart, where the service doesn't know a repetition.
   */
  return async (send: () => Promise<unknown>, isOwn: () => Promise<boolean> = async () => false) => {
    const { pathname } = window.location;
    const isRefused = (failure: unknown) => failureKind(failure) === 'refused';
    try {
      await confirmChange(
        send(),
        async (failure) => (await isTaken(type)) && (!isRefused(failure) || (await isOwn())),
      );
    } catch (failure) {
      const message = refusalText(failure, general);
      if (message) feedback?.showFeedback({ severity: 'error', message });
      if (isRefused(failure)) invalidateData();
      return;
    }
    feedback?.showFeedback({ severity: 'success', message: <Translate name={success} /> });
    invalidateData();
    if (window.location.pathname === pathname) leave();
  };
}
