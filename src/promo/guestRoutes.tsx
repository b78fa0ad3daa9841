import { lazyScreen } from '@/kit/lazyScreen';
import type { Feature, RouteRow } from '@/ui/page/Feature';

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

export default {
  rows: [
    { in: ['guest'], ...tracking(false) },
    { in: ['guest'], ...invitation },
  ],
} satisfies Feature;
