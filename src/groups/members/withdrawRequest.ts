import { confirming } from '@/stores/confirming';
import { ModalStore } from '@/stores/ModalStore';
import { PostStore } from '../PostStore';

/** Takes the user's request to join back, once that is confirmed. */
export const withdrawRequest = () =>
  ModalStore.setDialog('CancelPostRequestDialog', {
    onPress: confirming(PostStore.group.cancel, 'PostMoreModal.cancel'),
  });
