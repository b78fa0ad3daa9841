import { observer } from 'mobx-react-lite';
import { Suspense, use, useRef, useState } from 'react';
import { useFirstScreen } from '../hooks/useFirstScreen';
import { ErrorBoundary } from '../messages/ErrorBoundary';
import { LateContent } from './LateContent';
import { type SlotContent, SlotContents, type SlotName, slotHeightOf } from './slots';
import { useReservedHeight } from './useReservedHeight';

/** An observer of its own, so that it follows the stores that `show` reads. */
const Filling = observer(({ show }: Pick<SlotContent, 'show'>) => show());

interface SlotProps {
  name: SlotName;
  /**
   * Height to reserve for content that will certainly appear. Overrides the one that the content declares.
   */
  room?: number | undefined;
}

/**
 * Extension point of a page that other features may fill. The content loads after the first screen. An unused
 * slot renders nothing.
 */
export function Slot({ name, room: wanted }: SlotProps) {
  const fillings = use(SlotContents);
  const place = useRef<HTMLDivElement>(null);
  const [mountedAt] = useState(() => performance.now());
  const [known] = useState(() => slotHeightOf(name, fillings));
  const room = useReservedHeight(place, wanted ?? known);
  const isStarted = useFirstScreen();

  const own = fillings.filter((one) => one.name === name);
  if (own.length === 0) return null;
  return (
    <div
      ref={place}
      data-slot={name}
      data-room={room && true}
      style={room ? { display: 'grid', minHeight: room } : { display: 'contents' }}
    >
      {isStarted &&
        own.map(({ show, remembersHeight }, index) => (
          <LateContent
            // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
            key={index}
            openedAt={room ? Number.POSITIVE_INFINITY : mountedAt}
            rememberHeightAs={remembersHeight ? name : undefined}
          >
            <ErrorBoundary>
              <Suspense>
                <Filling show={show} />
              </Suspense>
            </ErrorBoundary>
          </LateContent>
        ))}
    </div>
  );
}
