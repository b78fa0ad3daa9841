import type { ReactNode } from 'react';
import type { Params } from 'react-router';
import type { Loader } from '@/i18n/loadTranslations';
import type { SlotContent } from '@/kit/page/slots';
import type { TransactionHandlers } from '@/services/pendingTransactions/PendingTransaction';
import type { HeaderType } from '@/stores/AppEnums';
import type { ModalName } from '@/stores/modalNames';
import type { PageRow } from '@/stores/pages';

/** The states of a user that decide which addresses are open. Each has a table of its own. */
export type RouteTable =
  /** Nobody is signed in. */
  | 'guest'
  /** Whoever is signed in, before anything more is known. These rows come before all below. */
  | 'signedIn'
  /** Signed in, but not through the welcome steps yet. */
  | 'welcome'
  | 'normal'
  /** The app is closed in the user's country. */
  | 'closedMarket'
  /** The user has to withdraw the balance. */
  | 'forcedPayout'
  /** The user has to hand in missing data. */
  | 'missingData';

/** The tables of a user who is through the welcome steps and has nothing to hand in. */
export const VERIFIED_TABLES = ['normal', 'closedMarket', 'forcedPayout'] as const;

/** The same with those who have: they find little but the form for it. */
export const ONBOARDED_TABLES = [...VERIFIED_TABLES, 'missingData'] as const;

/** What an address shows. */
export interface RouteRow extends PageRow {
  /** Returns a `lazyScreen`, so that its code comes only when somebody goes there. */
  show: (params: Params) => ReactNode;
  /** Most people of the table go there: brings the code before they ask. */
  preload?: () => Promise<unknown>;
  /** Rows that name the same one share it: who goes from one to the other keeps what is on it. Others begin anew. */
  screen?: string;
  /** Phones have the bottom navigation bar there: the app's main places. */
  hasNavBar?: boolean;
  /** A plain row has no error boundary, loading bar or event of its own. */
  plain?: boolean;
}

/** A page below the app's bars has a title. Without bars, below one of its own, or where it only leads on it needs none. */
type Titled =
  | { in: readonly Exclude<RouteTable, (typeof ONBOARDED_TABLES)[number]>[] }
  | { isBare: true }
  | { header: HeaderType }
  | { isRest: true }
  | { title: NonNullable<PageRow['title']> };

export type FeatureRow = RouteRow & {
  in: readonly RouteTable[];
  path: string | readonly string[];
} & Titled;

/** Something that stands above the screens, whichever is open. */
export interface FeatureModal {
  /** Shown while `ModalStore` has this name pending. Without a name it is always there and opens by its own rule. */
  name?: ModalName;
  /** Without it, where most modals belong: in those that are `COMPLETE`. */
  in?: readonly RouteTable[];
  show: () => ReactNode;
}

/** Something that stands in another feature's screen. */
export interface FeatureSlot extends SlotContent {
  /** Without it, in those that are `COMPLETE`. */
  in?: readonly RouteTable[];
}

/**
 * What a feature brings to the app: the default export of its `routes.tsx`, listed in `app/features.tsx`.
 *
 * A new screen is a row. `const Wallet = lazyScreen(() => import('./Wallet'))` above, and in `rows`
 * `{ in: ['normal'], path: '/account/wallet', exact: true, title: 'NewHeader.account.wallet', show: () => <Wallet /> }`.
 * The first row of a table that fits the address is shown; links to it appear by themselves, as they ask `isRouteOpen`. The row
 * says all about its page, also to the bars around it: see `RouteRow`. What it shows stands in a `Screen`, see `Screen.tsx`.
 *
 * A new modal is an entry of `modals`: `{ name: 'howWallet', show: () => <HowWalletModal /> }`, lazy as well, and its name
 * a word in `stores/modalNames.ts`. Any screen opens it with `ModalStore.pending('howWallet')`, which does nothing as long
 * as no feature has it.
 *
 * What opens by itself, be it a modal, a tour or a question of the browser, waits until the screen is free: `queuePrompt`
 * of `device/promptQueue.ts`, in micro-frontends too. What helps at any visit says `isOptional`: it comes alone, at a later one.
 *
 * A part of another feature's screen is an entry of `slots`:
 * `{ name: 'group', show: () => PostStore.isUserAccepted && <AcceptedBanner /> }`, lazy as well. The screen has a `<Slot>`
 * there, see `kit/page/slots.ts`. What arrives when somebody may be about to press shows once nothing in sight moves by
 * it, at the latest on the next visit. What is sure to come keeps its place from the start by its `room`, or by that of
 * the `<Slot>` where the screen knows.
 *
 * The file is part of every user's start: import nothing heavy into it. Rows for guests are part of the log-in, see
 * `app/guestFeatures.ts`.
 */
export interface Feature {
  /** `import texts from './texts'`: all that lies in the feature's folder `texts`. Its screens and modals wait for it. */
  texts?: Loader;
  rows?: readonly FeatureRow[];
  modals?: readonly FeatureModal[];
  slots?: readonly FeatureSlot[];
  /** How its movements of money are followed to their end when no page that began them is open. */
  transactions?: TransactionHandlers;
  /** Loads what the feature keeps about the user, once the first screen stands. */
  onUserStart?: () => unknown;
}
