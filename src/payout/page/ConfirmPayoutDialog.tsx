import { observer } from 'mobx-react-lite';
import { Translate } from '@/i18n/Translate';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { type Currency, inCents, Money } from '@/lib/Money';
import { sleep } from '@/lib/sleep';
import type { PayoutFeeDetails } from '@/stores/money/PayoutAccountStore';
import { feeOf } from '@/stores/money/payoutLimits';
import { NavigationStore } from '@/stores/NavigationStore';
import { Button } from '@/ui/buttons/Button';
import { useFeedback } from '@/ui/messages/useFeedback';
import { PostSummaryRow } from '@/ui/price/PostSummaryRow';
import { endWay } from '../endWay';
import { PayoutStore } from '../PayoutStore';
import { refusalText } from '../refusalText';
import './ConfirmPayoutDialog.css';

interface ConfirmPayoutDialogProps {
  /** In cents. While another payout is on its way the dialog tells about that. */
  amount: number;
  currency: Currency;
  feeDetails: PayoutFeeDetails;
  open: boolean;
  onClose: () => void;
}

/** The message can be read before the page changes. */
const READING_MS = 500;

/** What leaves the wallet, what that costs and what arrives. From here the money goes. */
export const ConfirmPayoutDialog = observer(function ConfirmPayoutDialog({
  amount: asked,
  currency,
  feeDetails,
  open,
  onClose,
}: ConfirmPayoutDialogProps) {
  const feedback = useFeedback();
  const amount = PayoutStore.sent ? inCents(PayoutStore.sent) : asked;
  const fee = feeOf(amount, feeDetails);
  const money = (cents: number) => Money.of(cents / 100, currency);
  const { feeThreshold, feeEnabled } = feeDetails;

  const confirm = async () => {
    try {
      const hasArrived = await PayoutStore.withdraw(money(amount));
      if (hasArrived === undefined) return;
      const outcome = hasArrived ? 'success' : 'error';
      const message = <Translate name={`ConfirmPayoutDialog.actions.${outcome}`} />;
      feedback?.showFeedback({ severity: outcome, message });
      if (!hasArrived) return;
      onClose();
    } catch (failure) {
      console.warn('A payout was refused', failure);
      const message = refusalText(failure, 'ConfirmPayoutDialog.actions.error');
      if (message) feedback?.showFeedback({ severity: 'error', message });
      return;
    }
    await sleep(READING_MS);
    if (NavigationStore.route.startsWith('/payout')) endWay('/payout', '/account/wallet');
  };

  return (
    <ResponsiveDialog open={open} onClose={onClose} classes={{ container: 'ConfirmPayoutDialog' }}>
      <h2>
        <Translate name="ConfirmPayoutDialog.title" />
      </h2>
      <PostSummaryRow title="ConfirmPayoutDialog.amount">{money(amount).toString()}</PostSummaryRow>
      <PostSummaryRow
        title="ConfirmPayoutDialog.withdrawFee"
        {...(feeEnabled && feeThreshold
          ? { tooltip: 'ConfirmPayoutDialog.tooltip', inject: [Money.toString(feeThreshold)] }
          : { tooltip: 'ConfirmPayoutDialog.tooltipNoFee' })}
      >
        {money(fee).toString()}
      </PostSummaryRow>
      <PostSummaryRow title="ConfirmPayoutDialog.totalAmount">
        {money(amount - fee).toString()}
      </PostSummaryRow>
      <Button
        title="ConfirmPayoutDialog.confirm"
        color="red"
        fullWidth
        autoFocus
        busy={PayoutStore.isBusy}
        onPress={confirm}
      />
      {PayoutStore.isBusy && (
        <p role="status">
          <Translate name="ConfirmPayoutDialog.onWait" />
        </p>
      )}
    </ResponsiveDialog>
  );
});
