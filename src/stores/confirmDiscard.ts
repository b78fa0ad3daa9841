import { closeAll } from '@/device/backHandlers';
import { type ModalHandle, ModalStore } from './ModalStore';

type Way = () => unknown;

let question: ModalHandle | undefined;
/** Where somebody goes next who has agreed. */
let onward: Way | undefined;

/** Nobody loses what they have typed by a step back alone. `leave` runs once they have said so. */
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

/** For a link or a message from outside: nothing of this page stands above the next, and what is typed is asked about first. */
export function followIncomingLink(go: Way): void {
  closeAll();
  if (question?.isOpen()) onward = go;
  else go();
}
