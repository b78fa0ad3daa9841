import { observer } from 'mobx-react-lite';
import { Suspense, useEffect } from 'react';
import { hasUnsavedInput } from '@/device/unsavedInput';
import { useFirstScreen } from '@/kit/hooks/useFirstScreen';
import { ScreenLoadError } from '@/kit/lazyScreen';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import type { FeatureModal } from '@/ui/page/Feature';
import { RouteErrorBoundary } from '../errors/RouteErrorBoundary';

/** Modals whose code has failed to load since the page was loaded. */
const failedModals = new Set<string>();

/**
 * Error fallback of a modal: shows a message and closes the modal. As most browsers don't retry a failed
 * import, the next attempt reloads the page.
 */
function FailedModal({ name, failure }: Pick<FeatureModal, 'name'> & { failure: unknown }) {
  useEffect(() => {
    if (!name) return;
    if (failedModals.has(name) && !hasUnsavedInput()) return window.location.reload();
    if (failure instanceof ScreenLoadError) failedModals.add(name);
    ToastStore.failure(failure);
    ModalStore.idle(name);
  }, [name, failure]);
  return null;
}

/** Renders a modal while it is open. Loading and errors don't affect the screen below. */
const Layer = observer(function Layer({ name, show }: FeatureModal) {
  if (name && !ModalStore.isPending(name)) return null;
  return (
    <RouteErrorBoundary fallback={(failure) => <FailedModal name={name} failure={failure} />}>
      <Suspense fallback={name && <TopProgressBar />}>{show()}</Suspense>
    </RouteErrorBoundary>
  );
});

/**
 * Renders the modals of the features. Unnamed modals open by themselves, so they load after the first screen.
 */
export function ModalLayer({ modals }: { modals: readonly FeatureModal[] }) {
  const isStarted = useFirstScreen();
  return modals.map(
    (modal, index) =>
      // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
      (modal.name || isStarted) && <Layer key={index} {...modal} />,
  );
}
