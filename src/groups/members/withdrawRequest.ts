import { confirmHandler } from '@/stores/confirmHandler';
import { ModalStore } from '@/stores/ModalStore';
import { PostStore } from '../PostStore';

export function withdrawRequest() {
  const { group } = PostStore;
  const onPress = confirmHandler(group.cancel, 'PostMoreModal.cancel', group.post.title);
  // No dialog if the user's request isn't open any more, e.g. after joining.
  const dialogOptions = () => (group.isUserPending || group.isUserAccepted ? { onPress } : undefined);
  ModalStore.setDialog('CancelPostRequestDialog', dialogOptions);
}
