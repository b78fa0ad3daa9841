import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { Tooltip } from '../overlays/Tooltip';
import { Text, type TextValues } from '../text/Text';
import './PostSummaryRow.css';

interface PostSummaryRowProps {
  title: TextKey;
  /** Explains the title. */
  tooltip?: TextKey;
  inject?: TextValues;
  /** The value, at the end of the line. */
  children: ReactNode;
}

/** A line of a summary: what it is about, and how much or what. */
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
