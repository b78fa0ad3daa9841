import { isWide } from '@/kit/isWide';
import { lazyScreen } from '@/kit/lazyScreen';
import { remoteSettings } from '@/services/remoteSettings';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import type { FeatureSlot } from '@/ui/page/Feature';
import { advertForUser } from './advertForUser';

const BannerCard = lazyScreen(() => import('./BannerCard'));
const NewestPromotions = lazyScreen(() => import('../history/NewestPromotions'));
const ReferralWidgetLoader = lazyScreen(() => import('./ReferralWidgetLoader'));

/** Height on phones. On wide screens, the card is as high as the groups beside it. */
const HEIGHT = 240;

/** The third-party referral widget is only enabled in some countries, and on the tab with all groups. */
function hasReferralWidget(): boolean {
  const { configurations, user } = UserStore;
  const countries = remoteSettings.json<unknown[]>(configurations, 'frontEnd.upviral.countries', []) ?? [];
  return NavigationStore.route === '/home/full' && countries.includes(user.country);
}

export const campaignSlots: FeatureSlot[] = [
  {
    name: 'feed',
    height: () => (advertForUser() ? HEIGHT : undefined),
    show: () => advertForUser() && <BannerCard />,
  },
  { name: 'home', in: ['normal'], show: () => hasReferralWidget() && <ReferralWidgetLoader /> },
  { name: 'wallet', show: () => isWide() && <NewestPromotions /> },
];
