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

/** On phones it is as high as the campaign's texts; elsewhere as the groups beside it. */
const HEIGHT = 240;

/** In some countries friends are invited through an outside service. It stands beside the groups of everybody. */
function hasReferralWidget(): boolean {
  const { configurations, user } = UserStore;
  const countries = remoteSettings.json<unknown[]>(configurations, 'frontEnd.upviral.countries', []) ?? [];
  return NavigationStore.route === '/home/full' && countries.includes(user.country);
}

/** What campaigns and past promotions show in the screens of others. */
export const campaignSlots: FeatureSlot[] = [
  {
    name: 'feed',
    height: () => (advertForUser() ? HEIGHT : undefined),
    show: () => advertForUser() && <BannerCard />,
  },
  { name: 'home', in: ['normal'], show: () => hasReferralWidget() && <ReferralWidgetLoader /> },
  { name: 'wallet', show: () => isWide() && <NewestPromotions /> },
];
