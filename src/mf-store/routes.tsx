import { NavigationStore } from '@/stores/NavigationStore';
import { SnackbarStore } from '@/stores/SnackbarStore';
import { microFrontendScreen } from '@/ui/microFrontend/microFrontendScreen';
import type { Feature } from '@/ui/page/Feature';

/** Features that one can buy. Phones have an entry in their menu; elsewhere promotions lead here. */
const MfStore = microFrontendScreen({
  name: '@mivelo/mf-store',
  config: () => import('@mivelo/mf-store'),
  basename: '/',
});

export default {
  rows: [{ in: ['normal'], path: '/store', title: 'own', show: () => <MfStore /> }],
  movements: {
    order: async () => {
      const { orderWay } = await import('./order/orderWay');
      return orderWay(({ variant, message, next }) => {
        const open = () => NavigationStore.stack(next.place);
        SnackbarStore.setSnackbar({ variant, message, actions: [{ label: next.label, onClick: open }] });
      });
    },
  },
} satisfies Feature;
