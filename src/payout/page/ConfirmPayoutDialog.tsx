import { observer } from 'mobx-react-lite';
import { Translate } from '@/i18n/Translate';
import { notRecorded } from '@/kit/notRecorded';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { centsOrZero, Money } from '@/lib/Money';
import { feeOf } from '@/stores/money/payoutLimits';
import { Button } from '@/ui/buttons/Button';
import { PendingPayoutStatus, type PendingPayoutStatusProps } from '@/ui/messages/PendingPayoutStatus';
import { PostSummaryRow } from '@/ui/price/PostSummaryRow';
import type { PayoutFacts } from '../payoutFacts';
import './ConfirmPayoutDialog.css';

interface ConfirmPayoutDialogProps {
  amount: number;
  /** Data that the shown terms are based on. */
  facts: PayoutFacts;
  /** The payout in progress, if any. */
  payout: PendingPayoutStatusProps | undefined;
  open: boolean;
  onConfirm: () => Promise<void>;
  onClose: () => void;
}

/** Shows the amount, the fee and the bank account before the payout starts. */
export const ConfirmPayoutDialog = observer(function ConfirmPayoutDialog({
  amount,
  facts,
  payout,
  open,
  onConfirm,
  onClose,
}: ConfirmPayoutDialogProps) {
  const { account, bankAccount, balance, feeDetails } = facts;
  const fee = feeOf(amount, feeDetails);
  const formatCents = (cents: number) => Money.of(cents / 100, account.currency).toString();
  const { feeThreshold, feeEnabled } = feeDetails;

  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      // A second click that follows at once must not confirm another bank account.
      announcedText={bankAccount?.last4}
      classes={{ container: 'ConfirmPayoutDialog' }}
    >
      <h2>
        <Translate name="ConfirmPayoutDialog.title" />
      </h2>
      <div {...notRecorded} className="ConfirmPayoutDialog--facts">
        <PostSummaryRow title="PayoutPage.Form.availableAmount">
          {formatCents(centsOrZero(balance.availableBalance))}
        </PostSummaryRow>
        <PostSummaryRow title="PayoutPage.Form.bankName">
          {bankAccount?.bankName} •••• {bankAccount?.last4}
        </PostSummaryRow>
      </div>
      <PostSummaryRow title="ConfirmPayoutDialog.amount">{formatCents(amount)}</PostSummaryRow>
      <PostSummaryRow
        title="ConfirmPayoutDialog.withdrawFee"
        {...(feeEnabled && feeThreshold
          ? { tooltip: 'ConfirmPayoutDialog.tooltip', inject: [Money.toString(feeThreshold)] }
          : { tooltip: 'ConfirmPayoutDialog.tooltipNoFee' })}
      >
        {formatCents(fee)}
      </PostSummaryRow>
      <PostSummaryRow title="ConfirmPayoutDialog.totalAmount">{formatCents(amount - fee)}</PostSummaryRow>
      {payout && <PendingPayoutStatus {...payout} />}
      <Button
        title="ConfirmPayoutDialog.confirm"
        color="red"
        fullWidth
        autoFocus
        busy={payout !== undefined}
        onPress={onConfirm}
      />
    </ResponsiveDialog>
  );
});
