import { ModalStore } from '@/stores/ModalStore';

/** Nobody loses what they have typed by a step back alone. `leave` runs once they have said so. */
export function askToDiscard(leave: () => unknown): void {
  ModalStore.setStandard('UnsavedModal', {
    closable: true,
    onPress: () => {
      ModalStore.success('standard');
      leave();
    },
  });
}
