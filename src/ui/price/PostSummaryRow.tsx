import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { Tooltip } from '../overlays/Tooltip';
import { Text, type TextValues } from '../text/Text';
import './PostSummaryRow.css';

interface PostSummaryRowProps {
  title: TextKey;
  /** Explanation of the title. */
  tooltip?: TextKey;
  inject?: TextValues;
  /** Value at the end of the row. */
  children: ReactNode;
}

/** Row of a summary, with a label and a value. */
export const PostSummaryRow = ({ title, tooltip, inject, children }: PostSummaryRowProps) => (
  <div className="PostSummaryRow">
    {tooltip ? (
      <Tooltip icon description={tooltip} inject={{ description: inject }}>
        <Text id={title} />
      </Tooltip>
    ) : (
      <Text id={title} />
    )}
    <b>{children}</b>
  </div>
);
