import { observer } from 'mobx-react-lite';
import { type CSSProperties, useEffect } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { VerifiedIcon } from '@/icons/VerifiedIcon';
import { classNames } from '@/kit/classNames';
import { PlainTooltip } from '@/kit/overlays/PlainTooltip';
import { UserStore } from '@/stores/UserStore';
import { VerifiedUsersStore } from '@/stores/VerifiedUsersStore';
import './UserVerifiedBadge.css';

interface UserVerifiedBadgeProps {
  userId: number | string;
  className?: string;
  style?: CSSProperties;
}

/** Badge of a user who has verified an identity document. Renders nothing for other users. */
export const UserVerifiedBadge = observer(function UserVerifiedBadge({
  userId,
  className,
  style,
}: UserVerifiedBadgeProps) {
  useEffect(() => {
    if (!VerifiedUsersStore.isUserVerified(userId)) VerifiedUsersStore.debouncedLoad([userId]);
  }, [userId]);

  if (!VerifiedUsersStore.isUserVerified(userId)) return null;
  const text = LanguageStore.get(
    userId === UserStore.user.id ? 'UserVerifiedBadge.verifiedCurrentUser' : 'UserVerifiedBadge.verified',
  );
  return (
    <PlainTooltip content={text} className={classNames('UserVerifiedBadge', className)} style={style}>
      <VerifiedIcon className="UserVerifiedBadge--picture" aria-label={text} />
    </PlainTooltip>
  );
});
