import { NavigationStore } from '@/stores/NavigationStore';
import { SnackbarStore } from '@/stores/SnackbarStore';
import { microFrontendScreen } from '@/ui/microFrontend/microFrontendScreen';
import type { Feature } from '@/ui/page/Feature';

const loadStore = () => import('@mivelo/mf-store');

const MfStore = microFrontendScreen({
  name: '@mivelo/mf-store',
  config: loadStore,
  basename: '/',
});

const storeRow = {
  in: ['normal'],
  title: 'own',
  hasOwnNavigation: true,
  screen: 'store',
  show: () => <MfStore />,
} as const;

export default {
  rows: [
    { ...storeRow, path: '/store/:service/payment', blocksPrompts: true },
    { ...storeRow, path: '/store' },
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
  onUserStart: loadStore,
} satisfies Feature;
