import { LazyAvatar } from '@/kit/people/LazyAvatar';
import type { SharingCardProps } from './SharingCardProps';
import './JoinersAvatarGroup.css';

interface JoinersAvatarGroupProps {
  joiners: SharingCardProps['joiners'];
  /** Maximum number of circles, including the one that counts the remaining members ("+3"). */
  max: number;
}

export function JoinersAvatarGroup({ joiners, max }: JoinersAvatarGroupProps) {
  const visibleJoiners = joiners.length > max ? joiners.slice(0, max - 1) : joiners;
  const hiddenCount = joiners.length - visibleJoiners.length;
  if (joiners.length === 0) return null;
  return (
    <span className="JoinersAvatarGroup">
      {visibleJoiners.map(({ fullName, profilePictureUrl }, index) => (
        <LazyAvatar
          // biome-ignore lint/suspicious/noArrayIndexKey: name and picture may not be unique
          key={index}
          src={profilePictureUrl}
          alt={fullName}
          classes={{ avatar: 'JoinersAvatarGroup--one' }}
        />
      ))}
      {hiddenCount > 0 && (
        <span className="JoinersAvatarGroup--one JoinersAvatarGroup--rest">+{hiddenCount}</span>
      )}
    </span>
  );
}
