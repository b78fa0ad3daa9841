import type { ReactNode } from 'react';
import { classNames } from '../classNames';
import './DashedInfoBox.css';

interface DashedInfoBoxProps {
  title?: ReactNode;
  body?: ReactNode;
  classes?: { root?: string; title?: string; body?: string };
}

/** Explanation at the bottom of a step, below any free space. */
export const DashedInfoBox = ({ title, body, classes = {} }: DashedInfoBoxProps) => (
  <div className={classNames('DashedInfoBox', classes.root)}>
    {title && <div className={classNames('DashedInfoBox--title', classes.title)}>{title}</div>}
    <div className={classNames('DashedInfoBox--body', classes.body)}>{body}</div>
  </div>
);
