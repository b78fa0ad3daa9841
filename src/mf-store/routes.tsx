import { NavigationStore } from '@/stores/NavigationStore';
import { SnackbarStore } from '@/stores/SnackbarStore';
import { microFrontendScreen } from '@/ui/microFrontend/microFrontendScreen';
import type { Feature } from '@/ui/page/Feature';

const load = () => import('@mivelo/mf-store');

const MfStore = microFrontendScreen({
  name: '@mivelo/mf-store',
  config: load,
  basename: '/',
});

const store = {
  in: ['normal'],
  title: 'own',
  hasOwnNavigation: true,
  screen: 'store',
  show: () => <MfStore />,
} as const;

export default {
  rows: [
    { ...store, path: '/store/:service/payment', blocksPrompts: true },
    { ...store, path: '/store' },
  ],
  transactions: {
    order: async () => {
      const { orderTransaction } = await import('./order/orderTransaction');
      return orderTransaction(({ variant, message, label }) => {
        const onClick = () => NavigationStore.stack('/store/purchases');
        SnackbarStore.setSnackbar({ variant, message, actions: label ? [{ label, onClick }] : [] });
      });
    },
  },
  onUserStart: load,
} satisfies Feature;
