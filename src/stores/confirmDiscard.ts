import { closeAll } from '@/device/backHandlers';
import { type ModalHandle, ModalStore } from './ModalStore';

type Callback = () => unknown;

let openDialog: ModalHandle | undefined;
/** Link to follow after the user has confirmed. */
let pendingLink: Callback | undefined;

/** Asks the user before unsaved input is lost. Calls `leave` after the confirmation. */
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
  openDialog = ModalStore.opened('standard');
}

/**
 * Follows a link or notification from outside the page. Closes all dialogs, and asks first if there is
 * unsaved input.
 */
export function followIncomingLink(go: Callback): void {
  closeAll();
  if (openDialog?.isOpen()) pendingLink = go;
  else go();
}
