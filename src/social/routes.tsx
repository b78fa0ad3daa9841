import { lazyScreen } from '@/kit/lazyScreen';
import type { Feature } from '@/ui/page/Feature';
import texts from './texts';

const Contacts = lazyScreen(() => import('./contacts/Contacts'));
const ContactsList = lazyScreen(() => import('./contacts/ContactsList'));
const NotificationsPager = lazyScreen(() => import('./feed/NotificationsPager'));
const PushTutorial = lazyScreen(() => import('./push/PushTutorial'));

const contactLists = ['incoming', 'invited', 'suggestions', 'contacts'] as const;

export default {
  texts,
  rows: [
    {
      in: ['normal', 'closedMarket'],
      path: '/social',
      exact: true,
      hasNavBar: true,
      show: () => <Contacts />,
    },
    ...contactLists.map((target) => ({
      in: ['normal', 'closedMarket'] as const,
      path: `/social/${target}`,
      exact: true,
      show: () => <ContactsList target={target} />,
    })),
    {
      in: ['normal', 'closedMarket'],
      path: ['/feed', '/feed/:route'],
      exact: true,
      show: ({ route }) => <NotificationsPager route={route} />,
    },
  ],
  modals: [{ name: 'pushTutorial', in: ['normal'], show: () => <PushTutorial /> }],
} satisfies Feature;
