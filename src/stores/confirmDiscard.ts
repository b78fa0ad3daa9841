import { closeAllOverlays } from '@/device/backHandlers';
import { type ModalHandle, ModalStore } from './ModalStore';

type Callback = () => unknown;

let discardDialog: ModalHandle | undefined;
let pendingLink: Callback | undefined;

export function confirmDiscard(leave: Callback): void {
  pendingLink = undefined;
  ModalStore.setStandard('UnsavedModal', {
    closable: true,
    onPress: () => {
      ModalStore.success('standard');
      leave();
      pendingLink?.();
    },
  });
  discardDialog = ModalStore.opened('standard');
}

/**
 * Follows a link or notification from outside the page. Closes all dialogs, and asks first if there is
 * unsaved input.
 */
export function followIncomingLink(go: Callback): void {
  closeAllOverlays();
  // Closing a form with unsaved input has opened this dialog.
  if (discardDialog?.isOpen()) pendingLink = go;
  else go();
}
