/*
 * Renders questions as native `details` elements, so the browser handles expanding and collapsing
 * without any state here.
 */
import type { ReactNode } from 'react';
import { ChevronDownIcon } from '@/icons/ChevronDownIcon';
import './FaqList.css';

interface Question {
  title: ReactNode;
  tag: string;
}

/**
 * Generic, so that `renderContent` receives the caller's own entry type with its extra fields.
 * Tags serve as React keys and must be unique.
 */
interface FaqListProps<Entry extends Question> {
  faqs: readonly Entry[];
  renderContent: (faq: Entry) => ReactNode;
  /** Tag of the entry that is expanded initially. */
  open?: string | undefined;
  children?: ReactNode;
}

export const FaqList = <Entry extends Question>({
  faqs,
  renderContent,
  open,
  children,
}: FaqListProps<Entry>) => (
  <div className="FaqList">
    {faqs.map((faq) => (
      <details key={faq.tag} open={faq.tag === open || undefined}>
        <summary>
          {faq.title}
          <ChevronDownIcon className="FaqList--arrow" />
        </summary>
        <div className="FaqList--answer">{renderContent(faq)}</div>
      </details>
    ))}
    {children}
  </div>
);
