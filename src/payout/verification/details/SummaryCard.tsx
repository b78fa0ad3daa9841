import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { Translate } from '@/i18n/Translate';
import { notRecorded } from '@/kit/notRecorded';
import type { RequirementStatus } from '../../FinancialAccount';
import { StatusIcon } from '../StatusIcon';
import './SummaryCard.css';

interface SummaryCardProps {
  title: TextKey;
  status: RequirementStatus | undefined;
  /** Button that opens the form. */
  action: ReactNode;
  children: ReactNode;
}

export const SummaryCard = ({ title, status, action, children }: SummaryCardProps) => (
  <section className="SummaryCard">
    <header>
      <h2>
        <Translate name={title} />
        <StatusIcon status={status} />
      </h2>
      {action}
    </header>
    <div {...notRecorded}>{children}</div>
  </section>
);
