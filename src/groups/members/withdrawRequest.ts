import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { PostStore } from '../PostStore';

/** Takes the user's request to join back, once that is confirmed. */
export function withdrawRequest() {
  ModalStore.setDialog('CancelPostRequestDialog', {
    onPress: async () => {
      if (await PostStore.cancel()) {
        ToastStore.success('PostMoreModal.cancel');
        ModalStore.success('dialog');
      } else ModalStore.error('dialog');
    },
  });
}
