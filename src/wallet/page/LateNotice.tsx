import { type ReactNode, useRef, useState } from 'react';
import { LateContent } from '@/kit/page/LateContent';
import { reservedHeight } from '@/kit/page/reservedHeight';
import { useReservedHeight } from '@/kit/page/useReservedHeight';

interface LateNoticeProps {
  /** Key of the stored height. */
  name: string;
  children: ReactNode;
}

/**
 * Notice that may load late. Reserves its height from the last visit, so that the buttons below don't move.
 */
export function LateNotice({ name, children }: LateNoticeProps) {
  const place = useRef<HTMLDivElement>(null);
  const [openedAt] = useState(() => performance.now());
  const [expected] = useState(() => reservedHeight.of(name));
  const room = useReservedHeight(place, expected);
  return (
    <div
      ref={place}
      data-room={room && true}
      style={room ? { display: 'grid', minHeight: room } : { display: 'contents' }}
    >
      <LateContent openedAt={room ? Number.POSITIVE_INFINITY : openedAt} rememberHeightAs={name}>
        {children}
      </LateContent>
    </div>
  );
}
