import type { ReactNode } from 'react';
import { HostLink } from '@/kit/buttons/HostLink';
import { CardLoadingOverlay } from '@/kit/lists/CardLoadingOverlay';
import { UserAvatar } from '@/kit/people/UserAvatar';
import { AdminFullName } from './AdminFullName';
import { SecretStatusTitle } from './SecretStatusTitle';
import type { SharingCardProps } from './SharingCardProps';
import './GroupFrame.css';

interface GroupFrameProps extends Pick<SharingCardProps, 'title' | 'secretStatus' | 'postUrl' | 'admin'> {
  onPress: () => void;
  onClickAdmin: () => void;
  isBusy: boolean;
  isFaded: boolean;
  children: ReactNode;
}

/** Frame of a group card on phones. The card opens the group, the photo opens its admin. */
export function GroupFrame({
  title,
  secretStatus,
  postUrl,
  admin,
  onPress,
  onClickAdmin,
  isBusy,
  isFaded,
  children,
}: GroupFrameProps) {
  return (
    <article
      className="GroupFrame"
      data-kind="sharing-card"
      data-href={postUrl}
      data-faded={isFaded || undefined}
      aria-busy={isBusy || undefined}
    >
      <div className="GroupFrame--head">
        <span className="GroupFrame--avatar">
          <UserAvatar {...admin} onClick={onClickAdmin} />
        </span>
        <div className="GroupFrame--names">
          <h3>
            <HostLink to={postUrl} navigateToUrl={onPress} className="GroupFrame--link" title={title}>
              <SecretStatusTitle title={title} secretStatus={secretStatus} />
            </HostLink>
          </h3>
          <AdminFullName {...admin} />
        </div>
      </div>
      {children}
      {isBusy && <CardLoadingOverlay />}
    </article>
  );
}
