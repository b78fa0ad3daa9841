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
  /** On phones a sheet is attached to the bottom edge, and a card is centred. Wide screens centre both. */
  shape?: 'sheet' | 'card';
  header?: ReactNode;
  onSwipeDown?: () => void;
  classes?: { paper?: string; container?: string };
  /**
   * Text of the dialog, if it may change. A new text is announced by screen readers, and guarded against
   * accidental clicks like a new dialog.
   */
  announcedText?: string | undefined;
}

/** Labels a dialog without an `aria-label` by its first heading. */
function useNameByHeading(dialog: RefObject<HTMLElement | null>): void {
  const id = useId();
  useLayoutEffect(() => {
    const { current } = dialog;
    if (!current || current.ariaLabel) return;
    // Keeps the name until the next step of the dialog replaces the heading.
    if (document.getElementById(current.getAttribute('aria-labelledby') ?? '')) return;
    const heading = current.querySelector('h1, h2, h3, h4, h5, h6');
    if (!heading) return;
    heading.id ||= id;
    current.setAttribute('aria-labelledby', heading.id);
  });
}

/**
 * Panel of a dialog inside an overlay. Never higher than the window: its content scrolls. Has no `aria-modal`,
 * which would keep messages from VoiceOver: `inert` hides the page below.
 */
export function DialogPaper({
  shape = 'card',
  header,
  onSwipeDown,
  classes = {},
  announcedText,
  children,
  ...element
}: DialogPaperProps) {
  const paper = useRef<HTMLDivElement>(null);
  useNameByHeading(paper);
  useSwipeDown(paper, shape === 'sheet' ? onSwipeDown : undefined);

  // Screen readers announce a new text when the dialog receives the focus. Doesn't interrupt typing in a
  // field.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each new text
  useLayoutEffect(() => {
    const { current } = paper;
    guardClicks(current);
    if (current && isOnTop(current) && !current.querySelector('input:focus, textarea:focus')) current.focus();
  }, [announcedText]);

  return (
    <div
      role="dialog"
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
