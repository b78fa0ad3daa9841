import { MomentStore } from '@/kit/MomentStore';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { defaultAvatar } from '@/kit/pictures/pictureUrl';
import { confirmHandler } from '@/stores/confirmHandler';
import { ModalStore } from '@/stores/ModalStore';
import { Image } from '@/ui/pictures/Image';
import { PostStore } from '../PostStore';
import type { Joiner } from '../post/GroupRecord';

/** Asks for confirmation. The member can use the group until the paid period ends. */
export function removeMember(member: Joiner) {
  const { group } = PostStore;
  const findMember = () => group.joiners.find(({ id }) => id === member.id);
  // If the member has paid since the dialog opened, they stay until the new period ends.
  const message = () => (findMember() ? 'PostMembers.kickJoiner' : 'PostMembers.kickUser');
  const onPress = confirmHandler(() => group.kick(member.id), message, fullNameOf(member));

  ModalStore.setDialog('KickDialog', () => {
    const latestMember = findMember();
    if (!latestMember || latestMember.status === 'suspended') return undefined;
    const image = <Image uri={latestMember.image || defaultAvatar} className="PostMembers--leaving" />;
    const endDate = latestMember.expiredAt ? MomentStore.e(latestMember.expiredAt).format('DD MMM YYYY') : '';
    return latestMember.expired
      ? { kind: 'expired', image, inject: { description: [endDate] }, onPress }
      : { image, inject: { description: [endDate && `(${endDate})`] }, onPress };
  });
}
