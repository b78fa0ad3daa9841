import type { TextFiles } from '@/kit/microFrontend/MicroFrontendTexts';
import type { ScreenRow } from '@/kit/microFrontend/ScreenRow';
import type { Dictionary } from '@/lib/translation/dictionary';
import type { networkRoutes } from './networkRoutes';

/** Lazy-loaded texts of a folder in `texts`. */
const textsOf = (folder: string): TextFiles<Dictionary> => ({
  en: () => import(`./texts/${folder}/en.ts`),
  es: () => import(`./texts/${folder}/es.ts`),
  it: () => import(`./texts/${folder}/it.ts`),
  pt: () => import(`./texts/${folder}/pt.ts`),
});

type Path = (typeof networkRoutes)[number]['path'];

/** Screen of each route. The first match wins. */
const screensByPath: Record<Path, Omit<ScreenRow, 'path'>> = {
  '/search': { code: () => import('./search/SearchPage'), texts: textsOf('search') },
  '/sharings/:route': { code: () => import('./mine/MySharingsPage'), texts: textsOf('mine') },
  '/profile/:id/posts': { code: () => import('./posts/UserPostsPage'), texts: textsOf('posts') },
  '/create/:route': {
    exact: true,
    code: () => import('./create/CreateWizard'),
    texts: [textsOf('wizard'), textsOf('phone')],
    prefetches: async () => (await import('./create/prefetchWizard')).prefetchWizard(),
  },
  '/create': {
    exact: true,
    code: () => import('./create/start/CreateServicePage'),
    texts: textsOf('create'),
  },
  '/': {
    exact: true,
    code: () => import('./home/NetworkHome'),
    texts: textsOf('home'),
    prefetches: async () => (await import('./home/homeRows')).prefetchHome(),
  },
};

export const screens: readonly ScreenRow[] = Object.entries(screensByPath).map(([path, row]) => ({
  path,
  ...row,
}));

/** Screens for guests on phones, below "/public". The last one matches every path. */
export const guestScreens: readonly ScreenRow[] = [
  {
    path: '/search',
    code: () => import('./search/SearchPage'),
    texts: [textsOf('search'), textsOf('guests')],
  },
  { path: '/', code: () => import('./guests/PublicHome'), texts: [textsOf('home'), textsOf('guests')] },
];
