import { useEffect } from 'react';
import { hasUnsavedInput } from '@/device/unsavedInput';
import { ScreenLoadError } from '@/lib/ScreenLoadError';
import { AppShellStore } from '@/stores/AppShellStore';
import { ModalStore } from '@/stores/ModalStore';
import type { ModalName } from '@/stores/modalNames';
import { ToastStore } from '@/stores/ToastStore';

export type OverlayName = ModalName | 'dropdown';

/** Overlays whose code has failed to load since the page was loaded. */
const failedOverlays = new Set<OverlayName>();

/**
 * Error fallback of an overlay: shows a message and closes the overlay. As most browsers don't retry a failed
 * import, the next attempt reloads the page.
 */
export function FailedOverlay({ name, failure }: { name: OverlayName; failure: unknown }) {
  useEffect(() => {
    if (failedOverlays.has(name) && !hasUnsavedInput()) return window.location.reload();
    if (failure instanceof ScreenLoadError) failedOverlays.add(name);
    ToastStore.failure(failure);
    if (name === 'dropdown') AppShellStore.set('dropdown', {});
    else ModalStore.idle(name);
  }, [name, failure]);
  return null;
}
