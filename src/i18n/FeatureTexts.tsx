import { observer } from 'mobx-react-lite';
import { use } from 'react';
import { ARRIVED, type Arrival, arrivalOf } from '@/lib/arrival';
import { keepAsking } from '@/lib/keepAsking';
import { LanguageStore } from './LanguageStore';
import type { Loader } from './loadTranslations';

const arrivals = new Map<Loader, Arrival>();

/** Ends when the texts are there, however often they have to be asked for. */
function textsOf(loader: Loader): Arrival {
  const known = arrivals.get(loader);
  const isLoaded = LanguageStore.isLoaded(loader);
  if (known && (isLoaded ? 'fulfilled' : 'pending') === known.status) return known;
  if (isLoaded) return ARRIVED;
  const ask = async () => {
    await LanguageStore.load(loader);
    return LanguageStore.isLoaded(loader);
  };
  const arrival = arrivalOf(new Promise((resolve) => void keepAsking(ask, resolve)));
  arrivals.set(loader, arrival);
  return arrival;
}

/**
 * Stands beside a feature's screen in the same `Suspense` and holds it back until its texts are there. Code and texts
 * are on their way together.
 */
export const FeatureTexts = observer(function FeatureTexts({ of: loader }: { of: Loader }) {
  use(textsOf(loader));
  return null;
});
