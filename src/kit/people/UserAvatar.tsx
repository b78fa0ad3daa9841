import type { CSSProperties, MouseEvent } from 'react';
import { LazyAvatar } from './LazyAvatar';
import { MvTrustBadge, type MvTrustBadgeProps, trustText } from './MvTrustBadge';
import { MvVerifiedBadge } from './MvVerifiedBadge';
import './UserAvatar.css';

interface UserAvatarProps {
  fullName?: string;
  /** Used by the browser, for example to open a new tab. A plain click only calls `onClick`. */
  profileUrl?: string;
  profilePictureUrl?: string | null;
  verified?: boolean;
  /** Trust score, from 0 to 100. */
  trust?: number;
  onClick?: (event: MouseEvent<HTMLElement>) => void;
  /** Diameter of the ring, in px. */
  size?: number;
  eager?: boolean;
  /** Overrides the props that the avatar passes to its ring. */
  trustBadgeProps?: MvTrustBadgeProps;
}

const thicknessOf = (size: number): number => {
  if (size <= 30) return 1;
  return size <= 50 ? 2 : 3;
};

export function UserAvatar({
  fullName,
  profileUrl,
  profilePictureUrl,
  verified = false,
  trust = 0,
  onClick,
  size = 88,
  eager,
  trustBadgeProps,
}: UserAvatarProps) {
  const press = (event: MouseEvent<HTMLElement>) => {
    if (onClick && (event.metaKey || event.ctrlKey || event.shiftKey)) return;
    event.preventDefault();
    onClick?.(event);
  };
  const badgeProps = { value: trust, ...trustBadgeProps };
  // An `<a>` without `href` can't be focused. A clickable avatar without a profile URL is therefore a button.
  const Area = profileUrl || !onClick ? 'a' : 'button';

  return (
    <Area
      className="UserAvatar"
      style={{ '--size': `${size}px` } as CSSProperties}
      role="link"
      {...(Area === 'a' ? { href: profileUrl } : { type: 'button' })}
      data-href={profileUrl}
      aria-label={fullName && `${fullName} ${trustText(badgeProps)}`.trim()}
      aria-disabled={!onClick || undefined}
      tabIndex={onClick ? undefined : -1}
      onClick={press}
    >
      <MvVerifiedBadge size="custom" invisible={!verified} className="UserAvatar--shield">
        <MvTrustBadge size={size} thickness={thicknessOf(size)} {...badgeProps}>
          <LazyAvatar
            src={profilePictureUrl}
            alt={fullName}
            eager={eager}
            classes={{ avatar: 'UserAvatar--photo' }}
          />
        </MvTrustBadge>
      </MvVerifiedBadge>
    </Area>
  );
}
