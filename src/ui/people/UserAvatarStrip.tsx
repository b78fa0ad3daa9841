import type { ReactNode } from 'react';
import { PlainTooltip } from '@/kit/overlays/PlainTooltip';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { TextButton } from '../buttons/TextButton';
import { ProfileAvatar } from './ProfileAvatar';
import './UserAvatarStrip.css';

interface StripUser {
  id: number;
  name?: string;
  surname?: string;
  imagePath?: string | null;
}

interface UserAvatarStripProps {
  users?: readonly StripUser[];
  title?: ReactNode;
  onSeeAll?: () => unknown;
  /** Shown if there are no users. Without it, the strip is hidden. */
  emptyComponent?: ReactNode;
}

export function UserAvatarStrip({ users = [], title, onSeeAll, emptyComponent }: UserAvatarStripProps) {
  if (users.length === 0 && !emptyComponent) return null;
  return (
    <section className="UserAvatarStrip">
      <header>
        {title && <h2>{title}</h2>}
        {onSeeAll && users.length > 0 && <TextButton id="UserAvatarStrip.seeAll" onPress={onSeeAll} />}
      </header>
      {users.length === 0 ? (
        emptyComponent
      ) : (
        <ul>
          {users.map((user) => {
            const { id, imagePath } = user;
            const fullName = fullNameOf(user);
            return (
              <li key={id}>
                <PlainTooltip content={fullName}>
                  <ProfileAvatar
                    id={id}
                    image={imagePath}
                    size={44}
                    showVerifiedBadge={false}
                    aria-label={fullName}
                  />
                </PlainTooltip>
              </li>
            );
          })}
        </ul>
      )}
    </section>
  );
}
