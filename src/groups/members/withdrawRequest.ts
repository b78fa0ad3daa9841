import { confirming } from '@/stores/confirming';
import { ModalStore } from '@/stores/ModalStore';
import { PostStore } from '../PostStore';

/** Takes the user's request to join back, once that is confirmed. */
export function withdrawRequest() {
  const { cancel, post } = PostStore.group;
  ModalStore.setDialog('CancelPostRequestDialog', {
    onPress: confirming(cancel, 'PostMoreModal.cancel', post.title),
  });
}
