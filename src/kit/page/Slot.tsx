import { observer } from 'mobx-react-lite';
import { Suspense, use, useRef, useState } from 'react';
import { useFirstScreen } from '../hooks/useFirstScreen';
import { ErrorBoundary } from '../messages/ErrorBoundary';
import { LateContent } from './LateContent';
import { type SlotContent, SlotContents, type SlotName, slotHeightOf } from './slots';
import { useReservedHeight } from './useReservedHeight';

/** An observer of its own, so that it follows the stores that `show` reads. */
const Content = observer(({ show }: Pick<SlotContent, 'show'>) => show());

interface SlotProps {
  name: SlotName;
  /**
   * Height to reserve for content that will certainly appear. Overrides the one that the content declares.
   */
  height?: number | undefined;
}

/**
 * Extension point of a page that other features may fill. The content loads after the first screen. An unused
 * slot renders nothing.
 */
export function Slot({ name, height: fixedHeight }: SlotProps) {
  const contents = use(SlotContents);
  const container = useRef<HTMLDivElement>(null);
  const [mountedAt] = useState(() => performance.now());
  const [declaredHeight] = useState(() => slotHeightOf(name, contents));
  const height = useReservedHeight(container, fixedHeight ?? declaredHeight);
  const isFirstScreenLoaded = useFirstScreen();

  const slotContents = contents.filter((one) => one.name === name);
  if (slotContents.length === 0) return null;
  return (
    <div
      ref={container}
      data-slot={name}
      data-room={height && true}
      style={height ? { display: 'grid', minHeight: height } : { display: 'contents' }}
    >
      {isFirstScreenLoaded &&
        slotContents.map(({ show, remembersHeight }, index) => (
          <LateContent
            // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
            key={index}
            openedAt={height ? Number.POSITIVE_INFINITY : mountedAt}
            rememberHeightAs={remembersHeight ? name : undefined}
          >
            <ErrorBoundary>
              <Suspense>
                <Content show={show} />
              </Suspense>
            </ErrorBoundary>
          </LateContent>
        ))}
    </div>
  );
}
