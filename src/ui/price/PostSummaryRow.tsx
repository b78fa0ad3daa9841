import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { Tooltip } from '../overlays/Tooltip';
import { Text, type TextValues } from '../text/Text';
import './PostSummaryRow.css';

interface PostSummaryRowProps {
  title: TextKey;
  tooltip?: TextKey;
  inject?: TextValues;
  children: ReactNode;
}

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
