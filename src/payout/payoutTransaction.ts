import { observable, runInAction } from 'mobx';
import { LanguageStore } from '@/i18n/LanguageStore';
import { latestOnly } from '@/lib/latestOnly';
import { inCents } from '@/lib/Money';
import { sleep } from '@/lib/sleep';
import {
  NOT_FOUND,
  type PendingTransaction,
  type TransactionHandler,
} from '@/services/pendingTransactions/PendingTransaction';
import { PendingTransactions } from '@/services/pendingTransactions/PendingTransactions';
import { isPayoutPending } from '@/stores/money/WalletActivity';
import { NavigationStore } from '@/stores/NavigationStore';
import { SnackbarStore } from '@/stores/SnackbarStore';
import { FinancialApi } from './FinancialApi';
import { leaveFlow } from './leaveFlow';
import { hasArrived, loadPayouts, type PayoutDetails, type termsOf } from './payoutFacts';
import { payoutFailureMessage } from './payoutFailureMessage';

/** ID of the payout that the payout page shows. Other payouts may be in progress, too. */
export const shownPayoutId = observable.box('');

/** The payout that has just succeeded. The payout page shows it until the wallet opens. */
export const completedPayout = observable.box<PendingTransaction>(undefined, { deep: false });

/** Time to read the success message before the page changes. */
const READING_MS = 500;

/** Prefix for the `name` of payouts that were found in the wallet's history. */
const HISTORY_PREFIX = 'history:';

/**
 * Finds a payout of the same amount in the wallet's history that didn't exist when the user confirmed. It is
 * either this payout, if the response got lost, or one from another device.
 */
async function findInHistory({
  amount,
  details,
}: Pick<PendingTransaction<PayoutDetails>, 'amount' | 'details'>): Promise<string | undefined> {
  // The oldest match, because newer ones may belong to the next payout.
  const payout = (await loadPayouts()).findLast(
    ({ walletActivityId, totAmount }) =>
      !details.earlier.includes(walletActivityId) && totAmount && inCents(totAmount) === inCents(amount),
  );
  return payout && HISTORY_PREFIX + payout.walletActivityId;
}

/**
 * Whether the service has already received a payout on the same terms, but the response got lost. Another
 * click on the button then continues this payout.
 */
export async function wasAlreadySent(terms: ReturnType<typeof termsOf>): Promise<boolean> {
  const isTried = PendingTransactions.all.some(
    ({ kind, matter, amount }) =>
      kind === 'payout' && matter === terms.matter && inCents(amount) === inCents(terms.amount),
  );
  return isTried && (await findInHistory(terms)) !== undefined;
}

/** Resolves to undefined if the wallet's history doesn't have the payout. */
async function statusOf(name: string): Promise<string | undefined> {
  if (!name.startsWith(HISTORY_PREFIX)) return (await FinancialApi.checkPayoutStatus(name))?.status;
  const payouts = await loadPayouts();
  return payouts.find(({ walletActivityId }) => HISTORY_PREFIX + walletActivityId === name)?.status;
}

export const payoutTransaction: TransactionHandler<PayoutDetails> = {
  kind: 'payout',
  // "crete" is how the service spells it.
  createId: () => `crete-payout-${crypto.randomUUID()}`,
  send: async (payout) => (await findInHistory(payout)) ?? FinancialApi.startPayout(payout.amount, payout.id),

  async fetchState(payout) {
    const name = payout.name ?? (await findInHistory(payout));
    if (!name) return 'waits';
    const status = await statusOf(name);
    if (!status) return NOT_FOUND;
    return isPayoutPending(status) ? undefined : { isDone: hasArrived(status) };
  },

  async notify(payout, result) {
    const isShown = () => shownPayoutId.get() === payout.id;
    if (!result.isDone) {
      const isSameUser = latestOnly().start();
      const message = await payoutFailureMessage(payout, result);
      if (!isSameUser()) return;
      const retryAction = {
        label: LanguageStore.get('PayoutPage.Form.withdraw'),
        onClick: () => {
          SnackbarStore.closeSnackbar();
          NavigationStore.stack('/payout');
        },
      };
      SnackbarStore.setSnackbar({
        variant: 'error',
        message,
        actions: NavigationStore.route === '/payout' ? [] : [retryAction],
      });
      return;
    }
    const message = LanguageStore.get('ConfirmPayoutDialog.actions.success');
    SnackbarStore.setSnackbar({ variant: 'success', message });
    if (isShown()) runInAction(() => completedPayout.set({ ...payout, stage: 'underway' }));
    await sleep(READING_MS);
    if (isShown()) leaveFlow('/payout', '/account/wallet');
  },
};
