import { MomentStore } from '@/kit/MomentStore';
import { defaultAvatar } from '@/kit/pictures/pictureAddress';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { Image } from '@/ui/pictures/Image';
import { PostStore } from '../PostStore';
import type { Joiner } from '../post/GroupRecord';

/** Asks the owner, then removes a member as soon as what was paid for is over. */
export function removeMember({ id, image, expiredAt }: Joiner) {
  const end = expiredAt ? `(${MomentStore.e(expiredAt).format('DD MMM YYYY')})` : '';
  ModalStore.setDialog('KickDialog', {
    image: <Image uri={image || defaultAvatar} className="PostMembers--leaving" />,
    inject: { description: [end] },
    onPress: async () => {
      if (await PostStore.kick(id)) {
        ToastStore.success('PostMembers.kickJoiner');
        ModalStore.success('dialog');
      } else {
        ToastStore.error('PostMembers.kickJoiner');
        ModalStore.error('dialog');
      }
    },
  });
}
