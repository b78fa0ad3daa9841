import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import { CloseCircleIcon } from '@/icons/CloseCircleIcon';
import { CreateIcon } from '@/icons/CreateIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { LazyAvatar } from '@/kit/people/LazyAvatar';
import { MvVerifiedBadge } from '@/kit/people/MvVerifiedBadge';
import { Trans } from '@/lib/translation/Trans';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { useSharingCardProps } from '../../cards/useSharingCardProps';
import { minutesSince } from '../../people/minutesSince';
import { useGuestTexts } from '../useGuestTexts';
import { useJoin } from './JoinButton';
import { ViewHead } from './ViewHead';

export function AdminView({ post }: { post: SharingPostHit }) {
  const { t } = useGuestTexts();
  const { admin, joiners } = useSharingCardProps(post);
  const { lastSession, verified = false, emailVerified = false, cellphoneVerified = false } = post.admin;
  const checks = [
    [t('SharingPreviewPanel.admin-info-email'), emailVerified],
    [t('SharingPreviewPanel.admin-info-cellphone'), cellphoneVerified],
    [t('SharingPreviewPanel.admin-info-document'), verified],
  ] as const;

  return (
    <>
      <ViewHead>{t('SharingPreviewPanel.admin')}</ViewHead>
      <div className="SharingPreview--admin">
        <MvVerifiedBadge size="large" overlap="circle" invisible={!verified}>
          <LazyAvatar src={admin.profilePictureUrl} classes={{ avatar: 'SharingPreview--photo' }} />
        </MvVerifiedBadge>
        <div>
          <h3>{admin.fullName}</h3>
          <p>
            {t('SharingPreviewPanel.admin-activity-last-access-title')}{' '}
            <em>
              {t('AdminInfoPanel.admin-activity-last-access-value_interval', {
                count: minutesSince(lastSession),
              })}
            </em>
          </p>
        </div>
      </div>
      {admin.trust !== undefined && (
        <p>
          <Trans
            i18nKey="SharingPreviewPanel.admin-info-trust"
            values={{ trust: admin.trust }}
            components={{ 2: <em /> }}
          />
        </p>
      )}
      <ul className="SharingPreview--checks">
        {checks.map(([text, isMet]) => (
          <li key={text} data-met={isMet || undefined}>
            {text}
            {isMet ? (
              <CheckCircleIcon aria-label={t('SharingPreviewPanel.yes')} />
            ) : (
              <CloseCircleIcon aria-label={t('SharingPreviewPanel.no')} />
            )}
          </li>
        ))}
      </ul>
      <h3>{t('SharingPreviewPanel.joiners')}</h3>
      <div className="SharingPreview--joiners">
        {joiners.map(({ fullName, profilePictureUrl }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: name and picture may not be unique
          <LazyAvatar key={index} src={profilePictureUrl} alt={fullName} />
        ))}
        <MvIconButton
          variant="contained"
          color="primary"
          aria-label={t('SharingPreviewPanel.join')}
          onClick={useJoin(post)}
        >
          <CreateIcon />
        </MvIconButton>
      </div>
    </>
  );
}
