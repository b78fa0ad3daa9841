import {
  type ComponentPropsWithoutRef,
  type ReactNode,
  type RefObject,
  useId,
  useLayoutEffect,
  useRef,
} from 'react';
import { classNames } from '../classNames';
import { guardClicks } from './clickGuard';
import { isOnTop } from './overlayStack';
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
  /** What it asks or tells, where that may change: then it is as good as another dialog. */
  says?: string | undefined;
}

/** A dialog that nobody gave a name is called by its first heading. */
function useNameByHeading(dialog: RefObject<HTMLElement | null>): void {
  const id = useId();
  useLayoutEffect(() => {
    const { current } = dialog;
    if (!current || current.ariaLabel) return;
    // The next step of a dialog may bring another heading.
    if (document.getElementById(current.getAttribute('aria-labelledby') ?? '')) return;
    const heading = current.querySelector('h1, h2, h3, h4, h5, h6');
    if (!heading) return;
    heading.id ||= id;
    current.setAttribute('aria-labelledby', heading.id);
  });
}

/** What lies in an overlay and holds a dialog. It is never higher than the window: its content scrolls. */
export function DialogPaper({
  shape = 'card',
  header,
  onSwipeDown,
  classes = {},
  says,
  children,
  ...element
}: DialogPaperProps) {
  const paper = useRef<HTMLDivElement>(null);
  useNameByHeading(paper);
  useSwipeDown(paper, shape === 'sheet' ? onSwipeDown : undefined);

  // Screen readers read a new text when the dialog takes the focus. It takes none from a field.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each new text
  useLayoutEffect(() => {
    const { current } = paper;
    guardClicks(current);
    if (current && isOnTop(current) && !current.querySelector('input:focus, textarea:focus')) current.focus();
  }, [says]);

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
