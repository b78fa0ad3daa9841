import { lazyScreen } from '@/kit/lazyScreen';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { UserStore } from '@/stores/UserStore';
import { ByWidth } from '@/ui/page/ByWidth';
import { type FeatureRow, VERIFIED_TABLES } from '@/ui/page/Feature';
import { Settings } from './Settings';

const TRUST = '/account/trust';

/** Phones only: wide screens show all settings on one page. */
const phonePages = [
  ['profile', lazyScreen(() => import('./phone/ProfileSettingsPage'))],
  ['notifications', lazyScreen(() => import('./phone/NotificationSettingsPage'))],
  ['security', lazyScreen(() => import('./phone/SecurityPage'))],
  ['privacy', lazyScreen(() => import('./phone/PrivacySettingsPage'))],
  ['language', lazyScreen(() => import('./phone/LanguageSettingsPage'))],
  ['info', lazyScreen(() => import('./phone/InfoPage'))],
] as const;

const rowDefaults = {
  in: VERIFIED_TABLES,
  exact: true,
  noShadow: true,
  hasNavBar: true,
} as const;

/**
 * Routes of the settings. The last one redirects all other account addresses, so these rows have to follow
 * the other account routes.
 */
export const settingsRows: readonly FeatureRow[] = [
  {
    ...rowDefaults,
    path: '/account/settings',
    title: 'NewHeader.account.settings',
    show: () => <Settings />,
  },
  ...phonePages.map(([name, Page]) => ({
    ...rowDefaults,
    path: `/account/${name}`,
    title: `NewHeader.account.${name}` as const,
    show: () => (
      <ByWidth wide={TRUST}>
        <Page />
      </ByWidth>
    ),
  })),
  {
    ...rowDefaults,
    path: '/account',
    exact: false,
    isFallback: true,
    // Users who may only withdraw their money go to the wallet.
    show: () => (
      <RouterRedirect to={UserStore.isForcedPayout || !isRouteOpen(TRUST) ? '/account/wallet' : TRUST} />
    ),
  },
];
