import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { PostStore } from '../PostStore';

async function quit() {
  const { id, post } = PostStore;
  const isDone = await PostStore.quit({
    joinerId: UserStore.user.id ?? 0,
    sharingPostId: id,
    withPromo: false,
  });
  if (!isDone) {
    ToastStore.error('PostMoreModal.quit');
    ModalStore.error('dialog');
    return;
  }
  ModalStore.success('dialog');
  ToastStore.success('PostMoreModal.quit');
  // Why, if there is anybody to ask it.
  ModalStore.pending('feedbackModal', undefined, {
    sharingPostId: id,
    postTitle: post.title,
    action: 'quit',
  });
}

/** Asks a member, who then stays until the paid period ends. */
export function leaveGroup() {
  const { loggedUserExpirationDate, loggedUserExpirationDateMinusSix } = PostStore;
  ModalStore.setDialog('QuitPostDialog', {
    inject: { description: [loggedUserExpirationDate || '', loggedUserExpirationDateMinusSix || ''] },
    onPress: quit,
  });
}
