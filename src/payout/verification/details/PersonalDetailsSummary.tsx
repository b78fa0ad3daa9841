import { Translate } from '@/i18n/Translate';
import { PencilIcon } from '@/icons/PencilIcon';
import { NavigationStore } from '@/stores/NavigationStore';
import { IconButton } from '@/ui/buttons/IconButton';
import { isDetailRequired } from '../../FinancialAccount';
import { DocumentSummaryItem } from '../documents/DocumentSummaryItem';
import { useFinancialContext, useRequirement } from '../FinancialAccountContext';
import { SummaryCard } from './SummaryCard';
import { SummaryItem } from './SummaryItem';

export function PersonalDetailsSummary() {
  const { financialAccount, personalDetails, base, isReloading } = useFinancialContext();
  const { firstName, lastName, birthday, address, city, postalCode, ssnProvided } = personalDetails;
  const requirement = useRequirement('PERSONAL_DETAILS');
  const isEditable = requirement?.status === 'UNVERIFIED';

  const values = {
    firstName,
    lastName,
    ...(financialAccount.marketCountry === 'US' && {
      ssn: ssnProvided && <Translate name="PersonalDetailsSummary.SummaryItem.ssnProvided" />,
    }),
    birthday,
    address: [address, city, postalCode].filter(Boolean).join(', '),
  };

  return (
    <SummaryCard
      title="PersonalDetailsSummary.title"
      status={requirement?.status}
      action={
        isEditable && (
          <IconButton
            name="PersonalDetailsSummary.buttonEdit"
            color="primary"
            variant="outlined"
            disabled={isReloading}
            onClick={() => NavigationStore.stack(`${base}/edit/details`)}
          >
            <PencilIcon />
          </IconButton>
        )
      }
    >
      {(Object.keys(values) as (keyof typeof values)[]).map((name) => (
        <SummaryItem
          key={name}
          title={`PersonalDetailsSummary.SummaryItem.${name}`}
          value={values[name]}
          isNeeded={isDetailRequired(name, requirement)}
        />
      ))}
      {/* If the details can be edited, the upload buttons are in the form. */}
      <DocumentSummaryItem noButton={isEditable} />
      <DocumentSummaryItem additional noButton={isEditable} />
    </SummaryCard>
  );
}
