import type { TextFiles } from '@/kit/microFrontend/MicroFrontendTexts';
import type { ScreenRow } from '@/kit/microFrontend/ScreenRow';
import type { Dictionary } from '@/lib/translation/dictionary';

interface NetworkScreen extends ScreenRow {
  /** Phones have the bottom navigation bar there. */
  hasNavBar?: boolean;
}

/** The texts of a folder of `texts`, which come with the screens that need them. */
const textsOf = (room: string): TextFiles<Dictionary> => ({
  en: () => import(`./texts/${room}/en.ts`),
  es: () => import(`./texts/${room}/es.ts`),
  it: () => import(`./texts/${room}/it.ts`),
  pt: () => import(`./texts/${room}/pt.ts`),
});

/**
 * The screens of the network, each below "/v2". One that is built needs no more than its row here: the host then shows it,
 * links lead to it, and phones find it in place of the main app's own.
 *
 *     { path: '/search', hasNavBar: true, code: () => import('./search/SearchPage') },
 *     { path: '/', exact: true, hasNavBar: true, code: () => import('./home/NetworkHome') },
 */
export const screens: readonly NetworkScreen[] = [
  {
    path: '/search',
    hasNavBar: true,
    code: () => import('./search/SearchPage'),
    texts: textsOf('search'),
  },
  {
    path: '/sharings/:route',
    hasNavBar: true,
    code: () => import('./mine/MySharingsPage'),
    texts: textsOf('mine'),
  },
  { path: '/profile/:id/posts', code: () => import('./posts/UserPostsPage'), texts: textsOf('posts') },
  {
    path: '/',
    exact: true,
    hasNavBar: true,
    code: () => import('./home/NetworkHome'),
    texts: textsOf('home'),
    questions: async () => (await import('./home/homeRows')).homeQuestions,
  },
];

/** What guests on phones see below "/public". The last one takes every address. */
export const guestScreens: readonly ScreenRow[] = [
  {
    path: '/search',
    code: () => import('./search/SearchPage'),
    texts: [textsOf('search'), textsOf('guests')],
  },
  { path: '/', code: () => import('./guests/PublicHome'), texts: [textsOf('home'), textsOf('guests')] },
];
