import { observer } from 'mobx-react-lite';
import { use } from 'react';
import { hasBackHandler } from '@/device/backHandlers';
import { fetchNewestBuild } from '@/device/newBuild';
import { hasUnsavedInput } from '@/device/unsavedInput';
import { retryUntilAnswered } from '@/lib/retryUntilAnswered';
import { RESOLVED, type TrackedPromise, trackPromise } from '@/lib/trackedPromise';
import { LanguageStore } from './LanguageStore';
import type { TranslationLoader } from './loadTranslations';

const pendingTexts = new Map<TranslationLoader, TrackedPromise>();

/** Resolves once the texts have loaded. Failed requests are retried. */
function whenTextsLoaded(loader: TranslationLoader): TrackedPromise {
  const existing = pendingTexts.get(loader);
  const isLoaded = LanguageStore.isLoaded(loader);
  if (existing && (isLoaded ? 'fulfilled' : 'pending') === existing.status) return existing;
  if (isLoaded) return RESOLVED;
  const { href } = window.location;
  // After a reload, and while something is typed or a dialog or payment is open, the page stays.
  const canReload = () =>
    Object(performance.getEntriesByType('navigation')[0]).type !== 'reload' &&
    window.location.href === href &&
    !hasUnsavedInput() &&
    !hasBackHandler();
  let hasFailed = false;
  const load = async () => {
    const isServerBack = hasFailed && (await fetchNewestBuild()) !== undefined;
    try {
      await LanguageStore.load(loader);
    } catch (failure) {
      hasFailed = true;
      // Most browsers don't retry a failed import, so the page has to be reloaded.
      if (isServerBack && canReload()) window.location.reload();
      throw failure;
    }
    return LanguageStore.isLoaded(loader);
  };
  const trackedPromise = trackPromise(new Promise((resolve) => void retryUntilAnswered(load, resolve)));
  pendingTexts.set(loader, trackedPromise);
  return trackedPromise;
}

/**
 * Suspends until a feature's texts have loaded. Render it next to the feature's screen in the same
 * `Suspense`: code and texts then load in parallel.
 */
export const FeatureTexts = observer(function FeatureTexts({ of: loader }: { of: TranslationLoader }) {
  use(whenTextsLoaded(loader));
  return null;
});
