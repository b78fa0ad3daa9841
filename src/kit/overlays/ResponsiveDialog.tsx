import { type ComponentPropsWithoutRef, useRef } from 'react';
import { createPortal } from 'react-dom';
import { classNames } from '../classNames';
import { useDragDown } from './useDragDown';
import { useNameByHeading } from './useNameByHeading';
import { useOverlay } from './useOverlay';
import { usePresence } from './usePresence';
import './ResponsiveDialog.css';

interface ResponsiveDialogProps extends Omit<ComponentPropsWithoutRef<'div'>, 'className'> {
  open: boolean;
  /** A press beside it, the Escape key, the phone's back gesture or a drag down. */
  onClose?: () => void;
  classes?: { root?: string; paper?: string; container?: string };
}

/** Content above the page: a sheet from the bottom edge on phones, a box in the middle of wider screens. */
export function ResponsiveDialog({
  open,
  onClose,
  classes = {},
  children,
  ...element
}: ResponsiveDialogProps) {
  const overlay = useOverlay(open, onClose);
  const paper = useRef<HTMLDivElement>(null);
  const grip = useDragDown(paper, onClose);
  const isPresent = usePresence(open, overlay.ref);
  useNameByHeading(paper);
  if (!isPresent) return null;

  return createPortal(
    <div
      {...overlay}
      className={classNames('ResponsiveDialog', classes.root)}
      data-leaving={!open || undefined}
    >
      {/* biome-ignore lint/a11y/noStaticElementInteractions: the Escape key does the same */}
      <div
        className="ResponsiveDialog--backdrop"
        role="presentation"
        onClick={onClose && (() => onClose())}
      />
      <div
        role="dialog"
        aria-modal="true"
        tabIndex={-1}
        {...element}
        ref={paper}
        className={classNames('ResponsiveDialog--paper', classes.paper)}
      >
        <div className={classNames('ResponsiveDialog--container', classes.container)}>{children}</div>
        <div className="ResponsiveDialog--grip" {...grip} />
      </div>
    </div>,
    document.body,
  );
}
