import { lazyScreen } from '@/kit/lazyScreen';
import type { Feature } from '@/ui/page/Feature';
import texts from './texts';

const NotificationsPager = lazyScreen(() => import('./feed/NotificationsPager'));
const PushTutorial = lazyScreen(() => import('./push/PushTutorial'));

export default {
  texts,
  rows: [
    {
      in: ['normal', 'closedMarket'],
      path: ['/feed', '/feed/:route'],
      exact: true,
      show: ({ route }) => <NotificationsPager route={route} />,
    },
  ],
  modals: [{ name: 'pushTutorial', in: ['normal'], show: () => <PushTutorial /> }],
} satisfies Feature;
