import type { TextKey } from '@/i18n/Texts';
import { Translate } from '@/i18n/Translate';
import { failureKind } from '@/services/AppError';
import { confirmChange } from '@/services/confirmChange';
import { useFeedback } from '@/ui/messages/useFeedback';
import { findRequirement, type RequirementType } from '../FinancialAccount';
import { FinancialApi } from '../FinancialApi';
import { refusalText } from '../refusalText';
import { useFinancialContext } from './FinancialAccountContext';

interface SubmitOptions {
  /** Messages for success and failure. */
  successKey: TextKey;
  failureKey: TextKey;
  /** Called after success, unless the user has left the page. */
  leave: () => void;
}

/** Whether the provider has accepted the requirement or is checking it. */
async function isAccepted(type: RequirementType): Promise<boolean> {
  const status = findRequirement(type, await FinancialApi.getAccount())?.status;
  return status === 'PENDING' || status === 'VERIFIED';
}

/** Returns a function that submits a requirement to the payment provider and shows the result. */
export function useSubmitRequirement(
  type: RequirementType,
  { successKey, failureKey: fallback, leave }: SubmitOptions,
) {
  const { invalidateData } = useFinancialContext();
  const feedback = useFeedback();

  /**
   * `isSameData` checks whether the service has saved the data of this request. It is needed if the request
   * is refused although the requirement is accepted: either the browser has sent the request twice, and the
   * first one succeeded, or another device has sent different data.
   */
  return async (send: () => Promise<unknown>, isSameData: () => Promise<boolean> = async () => false) => {
    const { pathname } = window.location;
    const isRefused = (failure: unknown) => failureKind(failure) === 'refused';
    try {
      await confirmChange(
        send(),
        async (failure) => (await isAccepted(type)) && (!isRefused(failure) || (await isSameData())),
      );
    } catch (failure) {
      const message = refusalText(failure, fallback);
      if (message) feedback?.showFeedback({ severity: 'error', message });
      if (isRefused(failure)) invalidateData();
      return;
    }
    feedback?.showFeedback({ severity: 'success', message: <Translate name={successKey} /> });
    invalidateData();
    if (window.location.pathname === pathname) leave();
  };
}
