import { isWide } from '@/kit/isWide';
import { lazyScreen } from '@/kit/lazyScreen';
import { firstScreen } from '@/lib/firstScreen';
import { UserStore } from '@/stores/UserStore';
import type { FeatureSlot } from '@/ui/page/Feature';

const CheckoutOffer = lazyScreen(() => import('./CheckoutOffer'));
const CreateOffer = lazyScreen(() => import('./CreateOffer'));
const GroupOffers = lazyScreen(() => import('./GroupOffers'));
const HomeOffers = lazyScreen(() => import('./HomeOffers'));
const ServiceOffer = lazyScreen(() => import('./ServiceOffer'));

/**
 * Preloads the offers that the user will certainly see. Otherwise they would appear late and move the page's
 * content.
 */
export async function preloadOffers(): Promise<void> {
  await firstScreen.whenReady();
  const { canStartFreeMonths, isCrossSellingVisible, user } = UserStore;
  if (canStartFreeMonths) await Promise.all([CreateOffer.preload(), ServiceOffer.preload()]);
  if (isCrossSellingVisible) await Promise.all([CheckoutOffer.preload(), GroupOffers.preload()]);
  if (user.postCreated) await Promise.all([GroupOffers.preload(), import('./FreeMonthsPostBanner')]);
}

/**
 * Maximum heights of offers whose code may load after the page. Reserving them keeps the content from moving.
 */
const maxHeights = {
  create: () => (UserStore.canStartFreeMonths ? 193 : undefined),
  service: () => (UserStore.canStartServiceFreeMonths ? (isWide() ? 145 : 186) : undefined),
};

export const offerSlots: FeatureSlot[] = [
  { name: 'home', in: ['normal'], remembersHeight: true, show: () => <HomeOffers place="home" /> },
  { name: 'contacts', in: ['normal'], remembersHeight: true, show: () => <HomeOffers place="contacts" /> },
  {
    name: 'create',
    in: ['normal'],
    height: maxHeights.create,
    show: () => UserStore.canStartFreeMonths && <CreateOffer />,
  },
  {
    name: 'service',
    in: ['normal'],
    height: maxHeights.service,
    show: () => UserStore.canStartServiceFreeMonths && <ServiceOffer />,
  },
  { name: 'group', in: ['normal'], show: () => <GroupOffers /> },
  { name: 'checkout', in: ['normal'], show: () => UserStore.isCrossSellingVisible && <CheckoutOffer /> },
];
