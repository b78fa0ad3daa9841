import { observer } from 'mobx-react-lite';
import { Suspense } from 'react';
import { useFirstScreen } from '@/kit/hooks/useFirstScreen';
import { ModalStore } from '@/stores/ModalStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { FailedOverlay } from '@/ui/overlays/FailedOverlay';
import type { FeatureModal } from '@/ui/page/Feature';
import { RouteErrorBoundary } from '../errors/RouteErrorBoundary';

/** Renders a modal while it is open. Loading and errors don't affect the screen below. */
const Layer = observer(function Layer({ name, show }: FeatureModal) {
  if (name && !ModalStore.isPending(name)) return null;
  return (
    <RouteErrorBoundary fallback={(failure) => name && <FailedOverlay name={name} failure={failure} />}>
      <Suspense fallback={name && <TopProgressBar isFixed />}>{show()}</Suspense>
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
