import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { useOverlay } from '@/kit/overlays/useOverlay';
import { View } from '../page/View';
import './Overlay.css';

interface OverlayProps {
  visible: boolean;
  /** Stacking class. */
  zIndex?: string;
  /** A press beside the content, the Escape key, or the phone's back gesture. */
  onRequestClose?: () => void;
  children?: ReactNode;
}

function OpenOverlay({ zIndex = 'zi30', onRequestClose, children }: Omit<OverlayProps, 'visible'>) {
  const overlay = useOverlay(true, onRequestClose);

  // The newest overlay stands last in the page, so it is on top of those that were open before.
  return createPortal(
    <div {...overlay} className={`old-app Overlay ${zIndex}`}>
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
