import type { ReactNode } from 'react';
import type { Params } from 'react-router';
import type { TranslationLoader } from '@/i18n/loadTranslations';
import type { SlotContent } from '@/kit/page/slots';
import type { TransactionHandlers } from '@/services/pendingTransactions/PendingTransaction';
import type { HeaderType } from '@/stores/AppEnums';
import type { ModalName } from '@/stores/modalNames';
import type { PageRow } from '@/stores/pages';

/** User states, each with its own table of routes. */
export type RouteTable =
  | 'guest'
  /** All signed-in users. These rows are matched before those of the tables below. */
  | 'signedIn'
  /** Signed in, but the onboarding isn't finished. */
  | 'welcome'
  | 'normal'
  /** The app is closed in the user's country. */
  | 'closedMarket'
  /** The user must withdraw the balance. */
  | 'forcedPayout'
  /** The user must submit missing data. */
  | 'missingData';

/** Tables of users who have finished the onboarding and have no data to submit. */
export const VERIFIED_TABLES = ['normal', 'closedMarket', 'forcedPayout'] as const;

/**
 * Tables of all users who have finished the onboarding. Those with missing data only see the form for it and
 * a few other pages.
 */
export const ONBOARDED_TABLES = [...VERIFIED_TABLES, 'missingData'] as const;

export interface RouteRow extends PageRow {
  /** Return a `lazyScreen`, so that its code is only loaded when the route is opened. */
  show: (params: Params) => ReactNode;
  /** Loads the code in advance. For routes that most users of the table open. */
  preload?: () => Promise<unknown>;
  /** Rows with the same name share a component instance: navigating between them keeps its state. */
  screen?: string;
  /** Shows the bottom navigation bar on phones. */
  hasNavBar?: boolean;
  /** Without the usual error boundary, loading bar and page-view event. */
  plain?: boolean;
}

/** Rows need a `title`, unless their page has its own header or no bars, or they only redirect. */
type Titled =
  | { in: readonly Exclude<RouteTable, (typeof ONBOARDED_TABLES)[number]>[] }
  | { isFullScreen: true }
  | { header: HeaderType }
  | { isFallback: true }
  | { title: NonNullable<PageRow['title']> };

export type FeatureRow = RouteRow & {
  in: readonly RouteTable[];
  path: string | readonly string[];
} & Titled;

export interface FeatureModal {
  /**
   * The modal is mounted while `ModalStore` has this name pending. Without a name, it's always mounted and
   * decides itself when to open.
   */
  name?: ModalName;
  /** Defaults to `VERIFIED_TABLES`. */
  in?: readonly RouteTable[];
  show: () => ReactNode;
}

export interface FeatureSlot extends SlotContent {
  /** Defaults to `VERIFIED_TABLES`. */
  in?: readonly RouteTable[];
}

/**
 * Everything that a feature adds to the app. The default export of its `routes.tsx`, listed in
 * `app/features.tsx`.
 *
 * To add a screen, define `const Wallet = lazyScreen(() => import('./Wallet'))` and add a row:
 *
 *     { in: ['normal'], path: '/account/wallet', exact: true, title: 'NewHeader.account.wallet', show: () => <Wallet /> }
 *
 * The first matching row of a table is shown. Links to the page appear automatically, because they check
 * `isRouteOpen`. The row also configures the bars around the page, see `RouteRow`. Wrap the page in a
 * `Screen`, see `Screen.tsx`.
 *
 * To add a modal, add its name to `stores/modalNames.ts` and an entry to `modals`:
 * `{ name: 'howWallet', show: () => <HowWalletModal /> }`, lazy-loaded as well. Any screen can open it with
 * `ModalStore.pending('howWallet')`, which is a no-op while no feature provides the modal.
 *
 * Prompts that open without a click, such as modals, tours and permission requests, must wait until the
 * screen is free: use `queuePrompt` of `device/promptQueue.ts`, also in micro-frontends. Set `isOptional` for
 * prompts that can be shown on any later visit.
 *
 * To add content to another feature's screen, add an entry to `slots`:
 * `{ name: 'group', show: () => PostStore.isUserAccepted && <AcceptedBanner /> }`, lazy-loaded as well. The
 * screen renders it in a `<Slot>`, see `kit/page/slots.ts`. Content that loads late is held back until it no
 * longer shifts the visible page, at the latest until the next visit. For content that will certainly appear,
 * reserve the space with `height`.
 *
 * `routes.tsx` is loaded whenever the app starts, so don't import large modules there. For guest routes, see
 * `app/guestFeatures.ts`.
 */
export interface Feature {
  /**
   * `import texts from './texts'`: the translations in the feature's `texts` folder. They are loaded before
   * its screens and modals are shown.
   */
  texts?: TranslationLoader;
  rows?: readonly FeatureRow[];
  modals?: readonly FeatureModal[];
  slots?: readonly FeatureSlot[];
  /** Track pending transactions until they are completed, even after the user has left the page. */
  transactions?: TransactionHandlers;
  /** Loads the user's data for this feature, after the first screen is ready. */
  onUserStart?: () => unknown;
}
