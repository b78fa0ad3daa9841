import { Translate } from '@/i18n/Translate';
import { CreateIcon } from '@/icons/CreateIcon';
import { PencilIcon } from '@/icons/PencilIcon';
import { BadgeListItem } from '@/kit/lists/BadgeListItem';
import { NavigationStore } from '@/stores/NavigationStore';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { useFinancialContext, useRequirement } from '../FinancialAccountContext';
import { SummaryCard } from './SummaryCard';

export function BankAccountSummary() {
  const { bankAccount, base, isReloading } = useFinancialContext();
  const status = useRequirement('BANK_ACCOUNT')?.status;
  const isMissing = status === 'UNVERIFIED';
  return (
    <SummaryCard
      title="BankAccountSummary.title"
      status={status}
      action={
        isMissing || status === 'VERIFIED' ? (
          <IconButton
            name={isMissing ? 'BankAccountSummary.buttonAdd' : 'BankAccountSummary.buttonEdit'}
            color="primary"
            variant="outlined"
            disabled={isReloading}
            onClick={() => NavigationStore.stack(`${base}/edit/bank-account`)}
          >
            {isMissing ? <CreateIcon /> : <PencilIcon />}
          </IconButton>
        ) : (
          <TextButton id="BankAccountSummary.buttonEdit" variant="outlined" disabled />
        )
      }
    >
      <BadgeListItem
        title={<Translate name="BankAccountSummaryItem.title" />}
        body={
          bankAccount ? (
            [[bankAccount.bankName, bankAccount.owner].filter(Boolean).join(', '), bankAccount.last4]
              .filter(Boolean)
              .join(' - ')
          ) : (
            <Translate name="BankAccountSummaryItem.info" />
          )
        }
      />
    </SummaryCard>
  );
}
