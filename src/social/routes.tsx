import { isNative } from '@/device/platform';
import { lazyScreen } from '@/kit/lazyScreen';
import { settings } from '@/services/settings';
import type { Feature, FeatureRow } from '@/ui/page/Feature';
import { CONTACTS_STEP } from '@/ui/page/welcomeSteps';
import { ImportProvider } from './import/ImportProvider';
import texts from './texts';

const Contacts = lazyScreen(() => import('./contacts/Contacts'));
const ContactsList = lazyScreen(() => import('./contacts/ContactsList'));
const ContactsPage = lazyScreen(() => import('./import/ContactsPage'));
const ProviderContacts = lazyScreen(() => import('./import/ProviderContacts'));
const NotificationsPager = lazyScreen(() => import('./feed/NotificationsPager'));
const PushTutorial = lazyScreen(() => import('./push/PushTutorial'));

/** Browsers can't read the phone's contacts, and online accounts require an API key. */
const canFindFriends = isNative() || Boolean(settings.GOOGLE || settings.FACEBOOK);
const findFriendsRows: FeatureRow[] = [
  {
    in: ['normal', 'closedMarket'],
    path: '/contacts',
    exact: true,
    isFullScreen: true,
    show: () => <ContactsPage />,
  },
  { in: ['welcome'], path: CONTACTS_STEP, exact: true, show: () => <ContactsPage /> },
];

const contactLists = ['incoming', 'invited', 'suggestions', 'contacts'] as const;

export default {
  texts,
  rows: [
    {
      in: ['normal', 'closedMarket'],
      path: '/social',
      exact: true,
      title: 'NewHeader.social.title',
      hasNavBar: true,
      show: () => <Contacts />,
    },
    ...contactLists.map((target) => ({
      in: ['normal', 'closedMarket'] as const,
      path: `/social/${target}`,
      exact: true,
      title: `NewHeader.social.${target}` as const,
      show: () => <ContactsList target={target} />,
    })),
    ...(canFindFriends ? findFriendsRows : []),
    ...Object.values(ImportProvider).map((provider) => ({
      in: ['welcome', 'normal', 'closedMarket'] as const,
      path: `/contacts/${provider}`,
      exact: true,
      isFullScreen: true as const,
      show: () => <ProviderContacts provider={provider} />,
    })),
    {
      in: ['normal', 'closedMarket'],
      path: ['/feed', '/feed/:route'],
      exact: true,
      title: 'NewHeader.feed',
      noShadow: true,
      show: ({ route }) => <NotificationsPager route={route} />,
    },
  ],
  modals: [{ name: 'pushTutorial', in: ['normal'], show: () => <PushTutorial /> }],
} satisfies Feature;
