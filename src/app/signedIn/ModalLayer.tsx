import { observer } from 'mobx-react-lite';
import { Suspense } from 'react';
import { ModalStore } from '@/stores/ModalStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import type { FeatureModal, RouteTable } from '@/ui/page/Feature';
import { RouteErrorBoundary } from '../errors/RouteErrorBoundary';
import { modalsOf } from '../features';

/** One modal. Its code may be late or fail: neither touches the screen below. */
const Layer = observer(function Layer({ name, show }: FeatureModal) {
  if (name && !ModalStore.isPending(name)) return null;
  return (
    <RouteErrorBoundary>
      <Suspense fallback={name && <TopProgressBar />}>{show()}</Suspense>
    </RouteErrorBoundary>
  );
});

/** What the features show above their screens. */
export const ModalLayer = ({ table }: { table: RouteTable }) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
  modalsOf(table).map((modal, index) => <Layer key={index} {...modal} />);
