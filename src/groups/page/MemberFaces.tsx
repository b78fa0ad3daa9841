import { observer } from 'mobx-react-lite';
import { ProfileAvatar } from '@/ui/people/ProfileAvatar';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import './MemberFaces.css';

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
              // Deleted accounts have no name and no profile.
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
