import { MomentStore } from '@/kit/MomentStore';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { defaultAvatar } from '@/kit/pictures/pictureAddress';
import { confirming } from '@/stores/confirming';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { Image } from '@/ui/pictures/Image';
import { PostStore } from '../PostStore';
import type { Joiner } from '../post/GroupRecord';

/** Asks the owner, then removes a member as soon as what was paid for is over. */
export function removeMember(member: Joiner) {
  const { id, image, expiredAt } = member;
  const { group } = PostStore;
  const kick = async () => (await group.kick(id)) || ToastStore.error('PostMembers.kickJoiner');
  const end = expiredAt ? `(${MomentStore.e(expiredAt).format('DD MMM YYYY')})` : '';
  ModalStore.setDialog('KickDialog', {
    image: <Image uri={image || defaultAvatar} className="PostMembers--leaving" />,
    inject: { description: [end] },
    onPress: confirming(kick, 'PostMembers.kickJoiner', fullNameOf(member)),
  });
}
