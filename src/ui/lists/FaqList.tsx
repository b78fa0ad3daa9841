import type { ReactNode } from 'react';
import { ChevronDownIcon } from '@/icons/ChevronDownIcon';
import './FaqList.css';

interface Question {
  /** The question, or whatever the answer is about. */
  title: ReactNode;
  tag: string;
}

interface FaqListProps<Entry extends Question> {
  faqs: readonly Entry[];
  /** The answer. */
  renderContent: (faq: Entry) => ReactNode;
  /** The tag of the one that starts open. */
  open?: string | undefined;
  /** After the last one. */
  children?: ReactNode;
}

/** Questions whose answers open one by one. */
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
