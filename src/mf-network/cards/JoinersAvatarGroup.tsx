import { LazyAvatar } from '@/kit/people/LazyAvatar';
import type { SharingCardProps } from './SharingCardProps';
import './JoinersAvatarGroup.css';

interface JoinersAvatarGroupProps {
  joiners: SharingCardProps['joiners'];
  /** So many circles, of which the last one counts who has no room. */
  max: number;
}

/** The faces of a group's members. */
export function JoinersAvatarGroup({ joiners, max }: JoinersAvatarGroupProps) {
  const shown = joiners.length > max ? joiners.slice(0, max - 1) : joiners;
  const rest = joiners.length - shown.length;
  if (joiners.length === 0) return null;
  return (
    <span className="JoinersAvatarGroup">
      {shown.map(({ fullName, profilePictureUrl }, place) => (
        <LazyAvatar
          // biome-ignore lint/suspicious/noArrayIndexKey: two may share name and picture
          key={place}
          src={profilePictureUrl}
          alt={fullName}
          classes={{ avatar: 'JoinersAvatarGroup--one' }}
        />
      ))}
      {rest > 0 && <span className="JoinersAvatarGroup--one JoinersAvatarGroup--rest">+{rest}</span>}
    </span>
  );
}
