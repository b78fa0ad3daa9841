import type { ScreenRow } from '@/kit/microFrontend/ScreenRow';

interface NetworkScreen extends ScreenRow {
  /** Phones have the bottom navigation bar there. */
  hasNavBar?: boolean;
}

/**
 * The screens of the network, each below "/v2". One that is built needs no more than its row here: the host then shows it,
 * links lead to it, and phones find it in place of the main app's own.
 *
 *     { path: '/search', hasNavBar: true, code: () => import('./search/SearchPage') },
 *     { path: '/', exact: true, hasNavBar: true, code: () => import('./home/NetworkHome') },
 */
export const screens: readonly NetworkScreen[] = [];

/** What guests on phones see below "/public". The last one takes every address: `{ path: '/', code: … }`. */
export const guestScreens: readonly ScreenRow[] = [];
