import { closeAll } from '@/device/backHandlers';
import { type ModalHandle, ModalStore } from './ModalStore';

type Way = () => unknown;

let question: ModalHandle | undefined;
/** Link to follow after the user has confirmed. */
let onward: Way | undefined;

/** Asks the user before unsaved input is lost. Calls `leave` after the confirmation. */
export function confirmDiscard(leave: Way): void {
  onward = undefined;
  ModalStore.setStandard('UnsavedModal', {
    closable: true,
    onPress: () => {
      ModalStore.success('standard');
      leave();
      onward?.();
    },
  });
  question = ModalStore.opened('standard');
}

/**
 * Follows a link or notification from outside the page. Closes all dialogs, and asks first if there is
 * unsaved input.
 */
export function followIncomingLink(go: Way): void {
  closeAll();
  if (question?.isOpen()) onward = go;
  else go();
}
