import { observer } from 'mobx-react-lite';
import { use } from 'react';
import { keepAsking } from '@/lib/keepAsking';
import { LanguageStore } from './LanguageStore';
import type { Loader } from './loadTranslations';

/** React asks for a promise in every render once there was one. This one holds nobody back. */
const arrived = Object.assign(Promise.resolve(), { status: 'fulfilled', value: undefined });

const arrivals = new Map<Loader, Promise<void>>();

/** Ends when the texts are there, however often they have to be asked for. */
function arrivalOf(loader: Loader): Promise<void> {
  const running = arrivals.get(loader);
  if (running) return running;
  const arrival = new Promise<void>((resolve) => {
    const ask = async () => {
      await LanguageStore.load(loader);
      return LanguageStore.isLoaded(loader);
    };
    keepAsking(ask, () => {
      arrivals.delete(loader);
      resolve();
    });
  });
  arrivals.set(loader, arrival);
  return arrival;
}

/**
 * Stands beside a feature's screen in the same `Suspense` and holds it back until its texts are there. Code and texts
 * are on their way together.
 */
export const FeatureTexts = observer(function FeatureTexts({ of: loader }: { of: Loader }) {
  use(LanguageStore.isLoaded(loader) ? arrived : arrivalOf(loader));
  return null;
});
