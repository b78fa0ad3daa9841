import { observer } from 'mobx-react-lite';
import { Suspense, useEffect } from 'react';
import { hasUnsavedInput } from '@/device/unsavedInput';
import { useFirstScreen } from '@/kit/hooks/useFirstScreen';
import { MissingCode } from '@/kit/lazyScreen';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import type { FeatureModal } from '@/ui/page/Feature';
import { RouteErrorBoundary } from '../errors/RouteErrorBoundary';

/** Modals whose code got lost since the page was loaded. */
const lost = new Set<string>();

/**
 * Stands in place of a modal that can't be shown: says so, and lets it be opened again. Most browsers ask for a file of code
 * only once, so who opens it again gets the page anew.
 */
function LostModal({ name, failure }: Pick<FeatureModal, 'name'> & { failure: unknown }) {
  useEffect(() => {
    if (!name) return;
    if (lost.has(name) && !hasUnsavedInput()) return window.location.reload();
    if (failure instanceof MissingCode) lost.add(name);
    ToastStore.failure(failure);
    ModalStore.idle(name);
  }, [name, failure]);
  return null;
}

/** One modal. Its code may be late or fail: neither touches the screen below. */
const Layer = observer(function Layer({ name, show }: FeatureModal) {
  if (name && !ModalStore.isPending(name)) return null;
  return (
    <RouteErrorBoundary fallback={(failure) => <LostModal name={name} failure={failure} />}>
      <Suspense fallback={name && <TopProgressBar />}>{show()}</Suspense>
    </RouteErrorBoundary>
  );
});

/** What the features show above their screens. What opens by itself leaves the network to the first screen. */
export function ModalLayer({ modals }: { modals: readonly FeatureModal[] }) {
  const isStarted = useFirstScreen();
  return modals.map(
    (modal, index) =>
      // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
      (modal.name || isStarted) && <Layer key={index} {...modal} />,
  );
}
