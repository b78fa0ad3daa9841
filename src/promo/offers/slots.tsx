import { lazyScreen } from '@/kit/lazyScreen';
import { UserStore } from '@/stores/UserStore';
import type { FeatureSlot } from '@/ui/page/Feature';

const CheckoutOffer = lazyScreen(() => import('./CheckoutOffer'));
const CreateOffer = lazyScreen(() => import('./CreateOffer'));
const GroupOffers = lazyScreen(() => import('./GroupOffers'));
const HomeOffers = lazyScreen(() => import('./HomeOffers'));
const ServiceOffer = lazyScreen(() => import('./ServiceOffer'));

/** What promotions offer in the screens of others. */
export const offerSlots: FeatureSlot[] = [
  { name: 'home', in: ['normal'], show: () => <HomeOffers /> },
  { name: 'create', in: ['normal'], show: () => UserStore.isFree4EverActivable && <CreateOffer /> },
  {
    name: 'service',
    in: ['normal'],
    show: ({ tag }) => UserStore.isFreeForYouActivable && <ServiceOffer tag={tag} />,
  },
  { name: 'group', in: ['normal'], show: () => <GroupOffers /> },
  { name: 'checkout', in: ['normal'], show: () => UserStore.isCrossSellingVisible && <CheckoutOffer /> },
];
