import { type ComponentPropsWithoutRef, type KeyboardEvent, type SyntheticEvent, useRef } from 'react';
import { createPortal } from 'react-dom';
import { classNames } from '../classNames';
import { useDragDown } from './useDragDown';
import { useNameByHeading } from './useNameByHeading';
import { useOverlay } from './useOverlay';
import { usePresence } from './usePresence';
import './ResponsiveDialog.css';

export interface ResponsiveDialogProps extends Omit<ComponentPropsWithoutRef<'div'>, 'className'> {
  open: boolean;
  /** A press beside it, the Escape key or a drag down. */
  onClose?: () => void;
  classes?: { root?: string; paper?: string; container?: string };
}

const keepEvent = (event: SyntheticEvent) => event.stopPropagation();

/** Content above the page: a sheet from the bottom edge on phones, a box in the middle of wider screens. */
export function ResponsiveDialog({
  open,
  onClose,
  classes = {},
  children,
  ...element
}: ResponsiveDialogProps) {
  const layer = useOverlay(open);
  const paper = useRef<HTMLDivElement>(null);
  const grip = useDragDown(paper, onClose);
  const isPresent = usePresence(open, layer);
  useNameByHeading(paper);
  if (!isPresent) return null;

  const closeByKey = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || event.defaultPrevented) return;
    event.stopPropagation();
    onClose?.();
  };

  return createPortal(
    // biome-ignore lint/a11y/noStaticElementInteractions: it only keeps presses from a card that the dialog belongs to
    <div
      ref={layer}
      role="presentation"
      className={classNames('ResponsiveDialog', classes.root)}
      data-leaving={!open || undefined}
      onKeyDown={closeByKey}
      onClick={keepEvent}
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
