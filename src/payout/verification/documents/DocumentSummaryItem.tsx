import { observer } from 'mobx-react-lite';
import { Translate, translate } from '@/i18n/Translate';
import { VerifiedIcon } from '@/icons/VerifiedIcon';
import { BadgeListItem } from '@/kit/lists/BadgeListItem';
import { NavigationStore } from '@/stores/NavigationStore';
import { TextButton } from '@/ui/buttons/TextButton';
import { findFieldError } from '../../FinancialAccount';
import { useFinancialContext, useRequirement } from '../FinancialAccountContext';
import { reasonText } from '../reasonText';
import { StatusIcon } from '../StatusIcon';
import './DocumentSummaryItem.css';

interface DocumentSummaryItemProps {
  /** Proof of address instead of proof of identity. */
  additional?: boolean;
  noButton?: boolean;
}

const badges = {
  UNVERIFIED: <StatusIcon status="UNVERIFIED" />,
  PENDING: undefined,
  VERIFIED: <VerifiedIcon />,
};

/**
 * Verification status of a document, with an upload button. Renders nothing if the provider doesn't require
 * the document.
 */
export const DocumentSummaryItem = observer(function DocumentSummaryItem({
  additional = false,
  noButton = false,
}: DocumentSummaryItemProps) {
  const { base } = useFinancialContext();
  const type = additional ? 'ADDITIONAL_DOCUMENT' : 'IDENTITY_DOCUMENT';
  const requirement = useRequirement(type);
  if (!requirement || requirement.status === 'NOT_NEEDED') return null;

  const { status, detailsCode } = requirement;
  const isMissing = status === 'UNVERIFIED';
  const code = detailsCode || findFieldError(type, requirement)?.code;
  return (
    <BadgeListItem
      title={<Translate name={`DocumentSummaryItem.title${additional ? 'Additional' : ''}`} />}
      badge={badges[status]}
      body={
        <span className="DocumentSummaryItem--state" data-error={Boolean(code) || isMissing || undefined}>
          {code ? reasonText(code) : translate(`DocumentSummaryItem.HelperText.${status}`)}
        </span>
      }
      action={
        isMissing &&
        !noButton && (
          <TextButton
            id="DocumentSummaryItem.uploadButton"
            onPress={() => NavigationStore.stack(`${base}/upload/document${additional ? '/additional' : ''}`)}
          />
        )
      }
    />
  );
});
