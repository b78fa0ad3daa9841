import { lazyScreen } from '@/kit/lazyScreen';
import type { Feature, FeatureRow, RouteRow } from '@/ui/page/Feature';

const DisneyPlusLanding = lazyScreen(() => import('./campaigns/DisneyPlusLanding'));
const PromoTracking = lazyScreen(async () => ({
  default: (await import('./PromoTracking')).PromoTracking,
}));
const RedirectToInvitation = lazyScreen(async () => ({
  default: (await import('./RedirectToInvitation')).RedirectToInvitation,
}));

/** For guests and signed-in users. */
export const invitationRow = {
  path: '/i/:inviteId/:sourceSystem',
  exact: true,
  isFullScreen: true,
  noRedirectTarget: true,
  show: ({ inviteId = '', sourceSystem = '' }) => (
    <RedirectToInvitation inviteId={inviteId} sourceSystem={sourceSystem} />
  ),
} satisfies RouteRow;

export const trackingRow = (logged: boolean) =>
  ({
    path: '/promo/tracking',
    exact: true,
    isFullScreen: true,
    show: () => <PromoTracking logged={logged} />,
  }) satisfies RouteRow;

/**
 * Shown once before the requested page. `noRedirectTarget` keeps guests from being redirected here after they
 * sign in.
 */
export const partnerLandingRow = {
  in: ['welcome', 'normal'],
  path: '/disney-plus-landing',
  exact: true,
  isFullScreen: true,
  noRedirectTarget: true,
  show: () => <DisneyPlusLanding />,
} satisfies FeatureRow;

export default {
  rows: [{ in: ['guest'], ...trackingRow(false) }, { in: ['guest'], ...invitationRow }, partnerLandingRow],
} satisfies Feature;
