import { lazyScreen } from '@/kit/lazyScreen';
import type { Feature } from '@/ui/page/Feature';
import texts from './texts';

const CreditCardModal = lazyScreen(() => import('./CreditCardModal'));

export default {
  texts,
  modals: [{ name: 'creditCard', show: () => <CreditCardModal /> }],
  // Loads the currency of the user's market.
  onUserStart: async () => (await import('./StripeStore')).StripeStore.getStripeInfo(),
} satisfies Feature;
