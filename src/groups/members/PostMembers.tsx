import { observer } from 'mobx-react-lite';
import { useMovedRowGuard } from '@/kit/overlays/useMovedRowGuard';
import { Button } from '@/ui/buttons/Button';
import { UserRow } from '@/ui/lists/UserRow';
import { Text } from '@/ui/text/Text';
import { presenceOf } from '../chat/presenceOf';
import { PostStore } from '../PostStore';
import { MemberFaces } from '../page/MemberFaces';
import type { Joiner } from '../post/GroupRecord';
import { memberLine } from './memberLine';
import { remindMember } from './remindMember';
import { removeMember } from './removeMember';
import './PostMembers.css';

/** `index` is the position in the list, as members who have left move the ones below. */
const MemberRow = observer(function MemberRow({ member, index }: { member: Joiner; index: number }) {
  const guard = useMovedRowGuard(index);
  const { adminDetails, isUserOwned } = PostStore;
  const { id, name, surname, image, status, expired } = member;
  const isRemovable = isUserOwned && id !== adminDetails.id && status !== 'suspended';
  return (
    <UserRow
      id={id}
      name={name}
      surname={surname}
      image={image}
      online={presenceOf(id).isOnline}
      description={memberLine(member)}
      buttonsRef={guard}
      onPressClose={isRemovable ? () => removeMember(member) : undefined}
    >
      {isRemovable && expired && (
        <Button
          title="PostMembers.rememberPayment"
          lower
          outline
          size="small"
          onPress={() => remindMember(id)}
        />
      )}
    </UserRow>
  );
});

/**
 * The group's members. Joined members and the owner also see the end of each paid period, and the owner can
 * remove members and send reminders. Users outside the group only see the pictures.
 */
export const PostMembers = observer(function PostMembers() {
  const { isUserOwned, isUserJoinedOrSuspended, joiners } = PostStore;
  if (!isUserOwned && !isUserJoinedOrSuspended) return <MemberFaces />;
  return (
    <section className="PostMembers">
      <h2>
        <Text id="Post.groupMembers" />
      </h2>
      <ul>
        {joiners.map((member, index) => (
          <li key={member.id}>
            <MemberRow member={member} index={index} />
          </li>
        ))}
      </ul>
    </section>
  );
});
