import type { ComponentType, ReactNode } from 'react';
import { textLanguage } from '@/lib/translation/languages';
import { getAuthorizationToken, session } from '@/services/session';
import type { HostProps, MicroFrontend, Place } from './contract';
import type { TextFiles } from './MicroFrontendTexts';
import { findScreen, type ScreenRow } from './ScreenRow';

export interface Parts<Texts> {
  /** The module's name in the import map. */
  name: string;
  /** By language: `{ en: () => import('./texts/en'), … }`. */
  texts: TextFiles<Texts>;
  screens: readonly ScreenRow[];
  /** What a mount for guests shows in their place. */
  guestScreens?: readonly ScreenRow[];
  /** Stands around the screens, and stays while they change. */
  frame?: () => Promise<{ default: ComponentType<{ children: ReactNode }> }>;
}

async function askFor(screen: ScreenRow | undefined) {
  const asker = getAuthorizationToken();
  const asked = (await screen?.prefetches?.()) ?? [];
  return { asker: await asker, asked };
}

/**
 * Makes the lifecycle of a micro-frontend: the exports of its `index.ts`. The texts in one language, the code of the screen
 * that is wanted and that screen's first requests are on their way together.
 *
 * The host fetches the `index.ts` before it needs it, so next to nothing may stand there. Its `routes.tsx` tells the host
 * by `microFrontendScreen` where it is shown. A new screen is a row in each of the two.
 */
export function createMicroFrontend<Texts>(parts: Parts<Texts>): MicroFrontend {
  const { name, texts, screens, guestScreens = [], frame } = parts;

  async function start({ basename, public: isPublic }: Place) {
    const rows = isPublic ? guestScreens : screens;
    // Who is still elsewhere goes to its home.
    const screen = findScreen(rows, basename) ?? findScreen(rows, '', { pathname: '/' });
    const language = textLanguage(document.documentElement.lang);
    const questions = askFor(screen);
    const [{ createParcel, takeAnswer }, Frame] = await Promise.all([
      import('./createParcel'),
      frame?.(),
      texts[language]?.(),
      ...[screen?.texts ?? []].flat().map((own) => own[language]?.()),
      screen?.code(),
    ]);
    const { asker, asked } = await questions;
    if (asker === session.token) {
      for (const question of asked) takeAnswer(name, question);
    }
    return createParcel(parts, Frame?.default);
  }

  let started: ReturnType<typeof start> | undefined;
  const parcel = (place: Place) => {
    started ??= start(place).catch((failure) => {
      started = undefined;
      throw failure;
    });
    return started;
  };

  return {
    bootstrap: parcel,
    mount: async (props: HostProps) => (await parcel(props)).mount(props),
    update: async (props: HostProps) => (await parcel(props)).update(props),
    unmount: async (props: HostProps) => (await parcel(props)).unmount(props),
  };
}
