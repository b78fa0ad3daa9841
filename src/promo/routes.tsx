import { lazyScreen } from '@/kit/lazyScreen';
import type { Feature } from '@/ui/page/Feature';
import { whileReferralIsOn } from './referral/whileReferralIsOn';
import texts from './texts';

const PromoTracking = lazyScreen(async () => ({
  default: (await import('./PromoTracking')).PromoTracking,
}));
const RedirectToInvitation = lazyScreen(async () => ({
  default: (await import('./RedirectToInvitation')).RedirectToInvitation,
}));

const ReferralPage = lazyScreen(() => import('./referral/page/ReferralPage'));
const ReferralActivatedPage = lazyScreen(() => import('./referral/friends/ReferralActivatedPage'));
const ReferralShareModal = lazyScreen(() => import('./referral/page/ReferralShareModal'));
const ReferralWelcomeModal = lazyScreen(() => import('./referral/welcome/ReferralWelcomeModal'));
const ReferralJoinerWelcomeModal = lazyScreen(() => import('./referral/welcome/ReferralJoinerWelcomeModal'));

export default {
  texts,
  rows: [
    { in: ['guest'], path: '/promo/tracking', exact: true, show: () => <PromoTracking /> },
    {
      in: ['normal'],
      path: '/promo/tracking',
      exact: true,
      isBare: true,
      show: () => <PromoTracking logged />,
    },
    {
      in: ['guest', 'normal'],
      path: '/i/:inviteId/:sourceSystem',
      exact: true,
      isBare: true,
      show: ({ inviteId = '', sourceSystem = '' }) => (
        <RedirectToInvitation inviteId={inviteId} sourceSystem={sourceSystem} />
      ),
    },
    {
      in: ['normal'],
      path: '/referral',
      exact: true,
      pixelName: 'page-view-referral',
      show: whileReferralIsOn(() => <ReferralPage />),
    },
    {
      in: ['normal'],
      path: '/referral/activated',
      exact: true,
      show: whileReferralIsOn(() => <ReferralActivatedPage />),
    },
  ],
  modals: [
    { name: 'referralShareModal', in: ['normal'], show: () => <ReferralShareModal /> },
    { name: 'referralWelcome', in: ['normal'], show: () => <ReferralWelcomeModal /> },
    { name: 'referralJoinerWelcome', in: ['normal'], show: () => <ReferralJoinerWelcomeModal /> },
  ],
  onUserStart: async () => (await import('./referral/welcome/startWelcomes')).startWelcomes(),
} satisfies Feature;
