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
  /** Leads to where the matter can be changed. */
  action: ReactNode;
  children: ReactNode;
}

/** What the payment provider knows about one matter, and how it stands. */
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
