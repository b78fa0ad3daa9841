import { observer } from 'mobx-react-lite';
import { ProfileAvatar } from '@/ui/people/ProfileAvatar';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import './MemberFaces.css';

/** Who is in the group, the owner first. */
export const MemberFaces = observer(function MemberFaces() {
  return (
    <section className="MemberFaces">
      <h2>
        <Text id="Post.groupMembers" />
      </h2>
      <ul>
        {PostStore.joiners.map(({ id, image, name }) => (
          <li key={id}>
            <ProfileAvatar
              // Of a deleted account there is neither a name nor a profile.
              id={name ? id : undefined}
              image={image}
              size={54}
              showVerifiedBadge={false}
              aria-label={name}
            />
          </li>
        ))}
      </ul>
    </section>
  );
});
