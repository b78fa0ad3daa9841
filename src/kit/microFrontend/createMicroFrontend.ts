import type { ComponentType } from 'react';
import { textLanguage } from '@/lib/translation/languages';
import type { Fetcher } from '@/services/createFetch';
import { session } from '@/services/session';
import type { HostProps, MicroFrontend } from './contract';
import type { RootProps } from './MicroFrontendRoot';
import type { TextFiles } from './MicroFrontendTexts';

interface Question {
  path: () => string | Promise<string>;
  fetcher: Fetcher;
}

interface Screen {
  code: () => Promise<unknown>;
  /** What its data hook asks first, in the same words. */
  question?: Question;
}

interface Parts<Texts> {
  /** The module's name in the import map. */
  name: string;
  root: () => Promise<{ default: ComponentType<RootProps> }>;
  /** By language: `{ en: () => import('./texts/en'), … }`. What is missing beside the English texts is a type error. */
  texts: TextFiles<Texts>;
  /** By the address at which the host shows them, with all that lies below it. */
  screens: Record<string, Screen>;
}

async function ask({ path: findPath, fetcher }: Question) {
  const path = await findPath();
  const answer = fetcher(path);
  // Its screen will say so.
  answer.catch(() => undefined);
  return { path, answer };
}

/**
 * Makes the lifecycle of a micro-frontend: the exports of its `index.ts`. Its root, the texts in one language, the code of
 * the screen that is wanted and that screen's first request are on their way together.
 *
 * The host fetches the `index.ts` before it needs it, so next to nothing may stand there. Its `routes.tsx` tells the host
 * by `microFrontendScreen` where it is shown.
 */
export function createMicroFrontend<Texts>({ name, root, texts, screens }: Parts<Texts>): MicroFrontend {
  const screenHere = (): Screen | undefined => {
    const here = `${window.location.pathname}/`;
    return Object.entries(screens).find(([path]) => here.startsWith(`${path}/`))?.[1];
  };

  async function start() {
    const { code, question } = screenHere() ?? {};
    const { token } = session;
    const asked = question && ask(question);
    const [{ createParcel, takeAnswer }, { default: Root }] = await Promise.all([
      import('./createParcel'),
      root(),
      texts[textLanguage(document.documentElement.lang)]?.(),
      code?.(),
    ]);
    const first = await asked;
    if (first && token === session.token) takeAnswer(name, first.path, first.answer);
    return createParcel(Root, texts);
  }

  let started: ReturnType<typeof start> | undefined;
  const parcel = () => {
    started ??= start().catch((failure) => {
      started = undefined;
      throw failure;
    });
    return started;
  };

  return {
    bootstrap: parcel,
    async mount(props: HostProps) {
      const [{ mount }] = await Promise.all([parcel(), screenHere()?.code()]);
      return mount(props);
    },
    update: async (props) => (await parcel()).update(props),
    unmount: async (props) => (await parcel()).unmount(props),
  };
}
