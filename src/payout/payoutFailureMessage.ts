import { LanguageStore } from '@/i18n/LanguageStore';
import { translate } from '@/i18n/Translate';
import { inCents, Money } from '@/lib/Money';
import { withTimeout } from '@/lib/withTimeout';
import {
  NOT_FOUND,
  type PendingTransaction,
  type TransactionResult,
} from '@/services/pendingTransactions/PendingTransaction';
import { hasLeftWallet, loadPayouts, type PayoutDetails } from './payoutFacts';
import { refusalText } from './refusalText';

const DEFAULT_MESSAGE = 'ConfirmPayoutDialog.actions.error';

/**
 * Explains why a payout failed and whether the money is still in the wallet. Another payout, e.g. from
 * another device, may have taken the money.
 */
export async function payoutFailureMessage(
  { amount, details }: PendingTransaction<PayoutDetails>,
  result: TransactionResult,
): Promise<string> {
  const reason = result.reason
    ? refusalText(result.reason, DEFAULT_MESSAGE)
    : LanguageStore.get(DEFAULT_MESSAGE);
  // The message of `NOT_FOUND` already mentions the money.
  if (result === NOT_FOUND) return reason;
  const payouts = await withTimeout(loadPayouts().catch(console.warn));
  if (!payouts) return translate('ConfirmPayoutDialog.actions.unsure', { reason });
  const newerPayouts = payouts.filter(
    ({ walletActivityId, status }) => !details.earlier.includes(walletActivityId) && hasLeftWallet(status),
  );
  const cents = newerPayouts.reduce((sum, { totAmount }) => sum + (totAmount ? inCents(totAmount) : 0), 0);
  return cents > 0
    ? translate('ConfirmPayoutDialog.actions.taken', {
        reason,
        amount: Money.of(cents / 100, amount.currency).toString(),
      })
    : translate('ConfirmPayoutDialog.actions.kept', { reason });
}
