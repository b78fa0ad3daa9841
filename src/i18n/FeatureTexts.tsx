import { observer } from 'mobx-react-lite';
import { use } from 'react';
import { retryUntilAnswered } from '@/lib/retryUntilAnswered';
import { RESOLVED, type TrackedPromise, trackPromise } from '@/lib/trackedPromise';
import { LanguageStore } from './LanguageStore';
import type { Loader } from './loadTranslations';

const pendingTexts = new Map<Loader, TrackedPromise>();

/** Resolves once the texts have loaded. Failed requests are retried. */
function textsOf(loader: Loader): TrackedPromise {
  const existing = pendingTexts.get(loader);
  const isLoaded = LanguageStore.isLoaded(loader);
  if (existing && (isLoaded ? 'fulfilled' : 'pending') === existing.status) return existing;
  if (isLoaded) return RESOLVED;
  const load = async () => {
    await LanguageStore.load(loader);
    return LanguageStore.isLoaded(loader);
  };
  const tracked = trackPromise(new Promise((resolve) => void retryUntilAnswered(load, resolve)));
  pendingTexts.set(loader, tracked);
  return tracked;
}

/**
 * Suspends until a feature's texts have loaded. Render it next to the feature's screen in the same
 * `Suspense`: code and texts then load in parallel.
 */
export const FeatureTexts = observer(function FeatureTexts({ of: loader }: { of: Loader }) {
  use(textsOf(loader));
  return null;
});
