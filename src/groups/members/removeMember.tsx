import { MomentStore } from '@/kit/MomentStore';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { defaultAvatar } from '@/kit/pictures/pictureAddress';
import { confirmHandler } from '@/stores/confirmHandler';
import { ModalStore } from '@/stores/ModalStore';
import { Image } from '@/ui/pictures/Image';
import { PostStore } from '../PostStore';
import type { Joiner } from '../post/GroupRecord';

/** Asks for confirmation. The member can use the group until the paid period ends. */
export function removeMember(member: Joiner) {
  const { group } = PostStore;
  const find = () => group.joiners.find(({ id }) => id === member.id);
  // If the member has paid since the dialog opened, they stay until the new period ends.
  const message = () => (find() ? 'PostMembers.kickJoiner' : 'PostMembers.kickUser');
  const onPress = confirmHandler(() => group.kick(member.id), message, fullNameOf(member));

  ModalStore.setDialog('KickDialog', () => {
    const latest = find();
    if (!latest || latest.status === 'suspended') return undefined;
    const image = <Image uri={latest.image || defaultAvatar} className="PostMembers--leaving" />;
    const end = latest.expiredAt ? MomentStore.e(latest.expiredAt).format('DD MMM YYYY') : '';
    return latest.expired
      ? { kind: 'expired', image, inject: { description: [end] }, onPress }
      : { image, inject: { description: [end && `(${end})`] }, onPress };
  });
}
