import { type ComponentPropsWithoutRef, type ReactNode, useEffect, useRef } from 'react';
import { classNames } from '../classNames';
import { isOnTop } from './overlayStack';
import { useNameByHeading } from './useNameByHeading';
import { useSwipeDown } from './useSwipeDown';
import './DialogPaper.css';

export interface DialogPaperProps extends Omit<ComponentPropsWithoutRef<'div'>, 'className'> {
  /** On phones a sheet lies at the bottom edge; a card stands in the middle. On wide screens both do. */
  shape?: 'sheet' | 'card';
  /** Stays in view while the content scrolls. */
  header?: ReactNode;
  /** Lets a swipe down close a sheet. */
  onSwipeDown?: () => void;
  classes?: { paper?: string; container?: string };
}

/** What lies in an overlay and holds a dialog. It is never higher than the window: its content scrolls. */
export function DialogPaper({
  shape = 'card',
  header,
  onSwipeDown,
  classes = {},
  children,
  ...element
}: DialogPaperProps) {
  const paper = useRef<HTMLDivElement>(null);
  useNameByHeading(paper);
  useSwipeDown(paper, shape === 'sheet' ? onSwipeDown : undefined);

  // One that appears later than its overlay has to fetch the focus itself.
  useEffect(() => {
    const { current } = paper;
    if (current && isOnTop(current) && !current.contains(document.activeElement)) current.focus();
  }, []);

  return (
    <div
      role="dialog"
      aria-modal="true"
      tabIndex={-1}
      {...element}
      ref={paper}
      className={classNames('DialogPaper', classes.paper)}
      data-shape={shape}
    >
      {shape === 'sheet' && onSwipeDown && <div className="DialogPaper--grip" />}
      {header}
      <div className={classNames('DialogPaper--container', classes.container)}>{children}</div>
    </div>
  );
}
