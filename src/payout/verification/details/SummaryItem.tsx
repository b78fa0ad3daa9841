import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { Translate } from '@/i18n/Translate';
import { BadgeListItem } from '@/kit/lists/BadgeListItem';
import { StatusIcon } from '../StatusIcon';

interface SummaryItemProps {
  title: TextKey;
  value: ReactNode;
  /** Whether the payment provider still requires the value. */
  isNeeded: boolean;
}

export const SummaryItem = ({ title, value, isNeeded }: SummaryItemProps) => (
  <BadgeListItem
    title={<Translate name={title} />}
    badge={isNeeded ? <StatusIcon status="UNVERIFIED" /> : undefined}
    body={
      value || (
        <span className="SummaryItem--missing" data-needed={isNeeded || undefined}>
          <Translate
            name={`PersonalDetailsSummary.SummaryItem.${isNeeded ? 'infoRequired' : 'infoMissing'}`}
          />
        </span>
      )
    }
  />
);
