import { observer } from 'mobx-react-lite';
import { Suspense, useSyncExternalStore } from 'react';
import { createPortal } from 'react-dom';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { LateArrival } from '@/kit/page/LateArrival';
import { type OpenSlot, openSlots } from '@/kit/page/slots';
import type { FeatureSlot } from '@/ui/page/Feature';

/** Drawn by itself, so that it follows the stores by which it decides whether it shows. */
const Filling = observer(function Filling({
  show,
  values,
}: Pick<FeatureSlot, 'show'> & Pick<OpenSlot, 'values'>) {
  // The slot and what fills it bear the same name, by which the values are typed at both ends.
  return show(values as never);
});

/** What features show in each other's screens. Those of micro-frontends get it through the page, as part of the app. */
export default function SlotLayer({ slots }: { slots: readonly FeatureSlot[] }) {
  const open = useSyncExternalStore(openSlots.follow, openSlots.read);
  return open.flatMap((slot) =>
    slots.map(({ name, show, keepsRoom }, index) =>
      name === slot.name
        ? createPortal(
            <LateArrival openedAt={slot.openedAt} keepsRoomAs={keepsRoom ? name : undefined}>
              <ErrorBoundary>
                <Suspense>
                  <Filling show={show} values={slot.values} />
                </Suspense>
              </ErrorBoundary>
            </LateArrival>,
            slot.element,
            `${slot.id} ${index}`,
          )
        : null,
    ),
  );
}
