import { lazyScreen } from '@/kit/lazyScreen';
import { type Feature, VERIFIED_TABLES } from '@/ui/page/Feature';
import { campaignSlots } from './campaigns/slots';
import { invitationRow, partnerLandingRow, trackingRow } from './guestRoutes';
import { offerSlots, preloadOffers } from './offers/slots';
import { whileReferralIsOn } from './referral/whileReferralIsOn';
import texts from './texts';

const CrowdfundingModal = lazyScreen(() => import('./campaigns/CrowdfundingModal'));
const FreeMonthsLanding = lazyScreen(() => import('./campaigns/FreeMonthsLanding'));
const PromoHistory = lazyScreen(() => import('./history/PromoHistory'));
const ReferralPage = lazyScreen(() => import('./referral/page/ReferralPage'));
const ReferralActivatedPage = lazyScreen(() => import('./referral/friends/ReferralActivatedPage'));
const ReferralShareModal = lazyScreen(() => import('./referral/page/ReferralShareModal'));
const ReferralWelcomeModal = lazyScreen(() => import('./referral/welcome/ReferralWelcomeModal'));
const ReferralJoinerWelcomeModal = lazyScreen(() => import('./referral/welcome/ReferralJoinerWelcomeModal'));

export default {
  texts,
  rows: [
    { in: ['normal', 'closedMarket'], ...trackingRow(true) },
    { in: ['normal', 'closedMarket'], ...invitationRow },
    {
      in: ['normal'],
      path: '/referral',
      exact: true,
      title: 'NewHeader.referral.title',
      show: whileReferralIsOn(() => <ReferralPage />),
    },
    {
      in: ['normal'],
      path: '/referral/activated',
      exact: true,
      title: 'NewHeader.referral.activated',
      show: whileReferralIsOn(() => <ReferralActivatedPage />),
    },
    partnerLandingRow,
    {
      in: ['normal'],
      path: '/free4ever',
      exact: true,
      title: 'PaymentHistory.promo.free_4_ever',
      show: () => <FreeMonthsLanding />,
    },
    {
      in: VERIFIED_TABLES,
      path: '/promo-history',
      exact: true,
      title: 'NewHeader.promo-history',
      show: () => <PromoHistory />,
    },
  ],
  modals: [
    { name: 'referralShareModal', in: ['normal'], show: () => <ReferralShareModal /> },
    { name: 'referralWelcome', in: ['normal'], show: () => <ReferralWelcomeModal /> },
    { name: 'referralJoinerWelcome', in: ['normal'], show: () => <ReferralJoinerWelcomeModal /> },
    { name: 'crowdfunding', show: () => <CrowdfundingModal /> },
  ],
  slots: [...offerSlots, ...campaignSlots],
  onUserStart: async () => {
    void preloadOffers();
    const [{ startWelcomes }, { offerCrowdfunding }] = await Promise.all([
      import('./referral/welcome/startWelcomes'),
      import('./campaigns/offerCrowdfunding'),
    ]);
    offerCrowdfunding();
    await startWelcomes();
  },
} satisfies Feature;
