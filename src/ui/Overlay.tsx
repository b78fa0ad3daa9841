import type { KeyboardEvent, ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { useOverlay } from '@/kit/overlay/useOverlay';
import { View } from './View';
import './Overlay.css';

export interface OverlayProps {
  visible: boolean;
  /** Stacking class. */
  zIndex?: string;
  /** A press beside the content, or the Escape key. */
  onRequestClose?: () => void;
  children?: ReactNode;
}

function OpenOverlay({ zIndex = 'zi30', onRequestClose, children }: Omit<OverlayProps, 'visible'>) {
  const layer = useOverlay();

  const closeByKey = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || event.defaultPrevented) return;
    event.stopPropagation();
    onRequestClose?.();
  };

  // The newest overlay stands last in the page, so it is on top of those that were open before.
  return createPortal(
    // biome-ignore lint/a11y/noStaticElementInteractions: it only keeps what happens inside from the elements around
    <div
      ref={layer}
      className={`old-app Overlay ${zIndex}`}
      role="presentation"
      onKeyDown={closeByKey}
      onClick={(event) => event.stopPropagation()}
    >
      <View style="Overlay--backdrop" onPress={onRequestClose && (() => onRequestClose())} />
      {children}
    </div>,
    document.body,
  );
}

/** A layer over the whole screen that keeps the focus while it is shown. */
export function Overlay({ visible, ...overlay }: OverlayProps) {
  return visible ? <OpenOverlay {...overlay} /> : null;
}
