import { lazyScreen } from '@/kit/lazyScreen';
import type { Feature, FeatureRow, RouteRow } from '@/ui/page/Feature';

const DisneyPlusLanding = lazyScreen(() => import('./campaigns/DisneyPlusLanding'));
const PromoTracking = lazyScreen(async () => ({
  default: (await import('./PromoTracking')).PromoTracking,
}));
const RedirectToInvitation = lazyScreen(async () => ({
  default: (await import('./RedirectToInvitation')).RedirectToInvitation,
}));

/** Leads guests and users alike to the group that a short link stands for. */
export const invitation = {
  path: '/i/:inviteId/:sourceSystem',
  exact: true,
  isBare: true,
  noReturn: true,
  show: ({ inviteId = '', sourceSystem = '' }) => (
    <RedirectToInvitation inviteId={inviteId} sourceSystem={sourceSystem} />
  ),
} satisfies RouteRow;

export const tracking = (logged: boolean) =>
  ({
    path: '/promo/tracking',
    exact: true,
    isBare: true,
    show: () => <PromoTracking logged={logged} />,
  }) satisfies RouteRow;

/** Shown once before all others. Guests have no use for it, yet whoever signs in isn't led back to it. */
export const partnerLanding = {
  in: ['welcome', 'normal'],
  path: '/disney-plus-landing',
  exact: true,
  isBare: true,
  noReturn: true,
  show: () => <DisneyPlusLanding />,
} satisfies FeatureRow;

export default {
  rows: [{ in: ['guest'], ...tracking(false) }, { in: ['guest'], ...invitation }, partnerLanding],
} satisfies Feature;
