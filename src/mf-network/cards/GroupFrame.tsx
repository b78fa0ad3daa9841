import type { ReactNode } from 'react';
import { HostLink } from '@/kit/buttons/HostLink';
import { OpeningSign } from '@/kit/lists/OpeningSign';
import { UserAvatar } from '@/kit/people/UserAvatar';
import { AdminFullName } from './AdminFullName';
import { SecretStatusTitle } from './SecretStatusTitle';
import type { SharingCardProps } from './SharingCardProps';
import './GroupFrame.css';

interface GroupFrameProps extends Pick<SharingCardProps, 'title' | 'secretStatus' | 'postUrl' | 'admin'> {
  kind: 'sharing-card' | 'group-card';
  /** What a press on the card does; without it there is nothing to open. */
  onPress?: () => void;
  onClickAdmin?: (() => void) | undefined;
  isBusy?: boolean;
  /** For a group that nobody can get into. */
  isFaded?: boolean;
  children: ReactNode;
}

/** A group on phones: a press anywhere on it opens the group, one on the photo tells of who runs it. */
export function GroupFrame({
  kind,
  title,
  secretStatus,
  postUrl,
  admin,
  onPress,
  onClickAdmin,
  isBusy = false,
  isFaded = false,
  children,
}: GroupFrameProps) {
  const name = <SecretStatusTitle title={title} secretStatus={secretStatus} />;
  return (
    <article
      className="GroupFrame"
      data-kind={kind}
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
            {onPress ? (
              <HostLink to={postUrl} navigateToUrl={onPress} className="GroupFrame--link" title={title}>
                {name}
              </HostLink>
            ) : (
              name
            )}
          </h3>
          <AdminFullName {...admin} />
        </div>
      </div>
      {children}
      {isBusy && <OpeningSign />}
    </article>
  );
}
