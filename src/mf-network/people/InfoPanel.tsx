import type { ReactNode } from 'react';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { HostLink } from '@/kit/buttons/HostLink';
import { useUser } from '@/kit/data/userHooks';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { Skeleton } from '@/kit/page/Skeleton';
import { MvTrustLinearProgress } from '@/kit/people/MvTrustLinearProgress';
import { urlPath } from '@/lib/urls';
import { useTexts } from '../useTexts';
import { type PanelData, useInfoPanelState } from './infoPanelState';
import { minutesSince } from './minutesSince';
import './InfoPanel.css';

const Row = ({ title, children }: { title: string; children: ReactNode }) => (
  <div className="InfoPanel--row">
    <dt>{title}</dt>
    <dd>{children}</dd>
  </div>
);

function Content({ userId, sharingPostId, trust, lastAccess, avgResponseTime = -1 }: PanelData) {
  const { t } = useTexts();
  const navigateToUrl = useNavigateToUrl();
  const user = useUser(userId, { suspense: false });
  const profilePath = urlPath`/profile/${userId}`;
  return (
    <>
      {trust !== undefined && (
        <>
          <h2>{t('AdminInfoPanel.title')}</h2>
          <p>{t('AdminInfoPanel.trust-description')}</p>
          <MvTrustLinearProgress variant="static" value={trust} aria-label={t('AdminInfoPanel.title')} />
        </>
      )}
      <h3 className="InfoPanel--heading">{t('AdminInfoPanel.admin-activity-title')}</h3>
      <dl className="InfoPanel--rows">
        <Row title={t('AdminInfoPanel.admin-activity-last-access-title')}>
          {t('AdminInfoPanel.admin-activity-last-access-value_interval', { count: minutesSince(lastAccess) })}
        </Row>
        <Row title={t('AdminInfoPanel.admin-activity-avg-response-time-title')}>
          {t('AdminInfoPanel.admin-activity-avg-response-time-value_interval', { count: avgResponseTime })}
        </Row>
        <Row title={t('AdminInfoPanel.admin-activity-admin-of-title')}>
          {user ? (
            t('AdminInfoPanel.admin-activity-admin-of-value_interval', { count: user.postCreated })
          ) : (
            <Skeleton width={70} height={20} />
          )}
        </Row>
      </dl>
      {isRouteOpen(profilePath) && (
        <HostLink to={profilePath} navigateToUrl={navigateToUrl} className="InfoPanel--more">
          {t('AdminInfoPanel.more-info')}
        </HostLink>
      )}
      {sharingPostId && (
        <FlatButton
          variant="contained"
          fullWidth
          className="InfoPanel--group"
          endIcon={<ChevronRightIcon />}
          onClick={() => navigateToUrl(urlPath`/post/${sharingPostId}`)}
        >
          {t('AdminInfoPanel.more-actions-sharing-group')}
        </FlatButton>
      )}
    </>
  );
}

/** Trust score and activity of a group's admin. */
export default function InfoPanel() {
  const { value, setLocationState } = useInfoPanelState();
  const { open, data } = value;
  return (
    <ResponsiveDialog open={open} onClose={() => setLocationState((state) => ({ ...state, open: false }))}>
      {data && <Content {...data} />}
    </ResponsiveDialog>
  );
}
