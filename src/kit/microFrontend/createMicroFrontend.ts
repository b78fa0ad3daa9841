import type { ComponentType, ReactNode } from 'react';
import { textLanguage } from '@/lib/translation/languages';
import { getAuthorizationToken, session } from '@/services/session';
import type { HostProps, MicroFrontend, MountOptions } from './contract';
import type { TextFiles } from './MicroFrontendTexts';
import { findScreen, type ScreenRow } from './ScreenRow';

export interface MicroFrontendParts<Texts> {
  /** Name of the module in the import map. */
  name: string;
  /** By language: `{ en: () => import('./texts/en'), … }`. */
  texts: TextFiles<Texts>;
  screens: readonly ScreenRow[];
  /** Replace `screens` when the host mounts the micro-frontend for guests. */
  guestScreens?: readonly ScreenRow[];
  /** Layout around the screens. Stays mounted during navigation. */
  frame?: () => Promise<{ default: ComponentType<{ children: ReactNode }> }>;
}

async function prefetchFor(screen: ScreenRow | undefined) {
  const token = getAuthorizationToken();
  const prefetches = (await screen?.prefetches?.()) ?? [];
  return { token: await token, prefetches };
}

/**
 * Creates the lifecycle functions that a micro-frontend exports from its `index.ts`. Texts, code and first
 * requests of the current screen are loaded in parallel.
 *
 * The host loads every `index.ts` in advance, so keep them small. The `routes.tsx` of a micro-frontend tells
 * the host where to show it, by `microFrontendScreen`. A new screen needs a row in each of the two files.
 */
export function createMicroFrontend<Texts>(parts: MicroFrontendParts<Texts>): MicroFrontend {
  const { name, texts, screens, guestScreens = [], frame } = parts;

  async function start({ basename, public: isPublic }: MountOptions) {
    const rows = isPublic ? guestScreens : screens;
    // While the page still shows a path of the main app, preloads the home screen.
    const screen = findScreen(rows, basename) ?? findScreen(rows, '', { pathname: '/' });
    const language = textLanguage(document.documentElement.lang);
    const prefetching = prefetchFor(screen);
    const [{ createParcel, addPrefetched }, Frame] = await Promise.all([
      import('./createParcel'),
      frame?.(),
      texts[language]?.(),
      ...[screen?.texts ?? []].flat().map((files) => files[language]?.()),
      screen?.code(),
    ]);
    const { token, prefetches } = await prefetching;
    // If the session has changed in the meantime, the responses may belong to another user.
    if (token === session.token) {
      for (const prefetch of prefetches) addPrefetched(name, prefetch);
    }
    return createParcel(parts, Frame?.default);
  }

  let parcelPromise: ReturnType<typeof start> | undefined;
  const loadParcel = (options: MountOptions) => {
    parcelPromise ??= start(options).catch((failure) => {
      parcelPromise = undefined;
      throw failure;
    });
    return parcelPromise;
  };

  return {
    bootstrap: loadParcel,
    mount: async (props: HostProps) => (await loadParcel(props)).mount(props),
    update: async (props: HostProps) => (await loadParcel(props)).update(props),
    unmount: async (props: HostProps) => (await loadParcel(props)).unmount(props),
  };
}
