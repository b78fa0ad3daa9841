import { type ReactNode, useRef, useState } from 'react';
import { keptRoom } from '@/kit/page/keptRoom';
import { LateArrival } from '@/kit/page/LateArrival';
import { useRoom } from '@/kit/page/useRoom';

interface LateNoticeProps {
  /** Key of the stored height. */
  name: string;
  children: ReactNode;
}

/** A notice that may load late, above buttons. Reserves its height of the last visit, so that the buttons don't move. */
export function LateNotice({ name, children }: LateNoticeProps) {
  const place = useRef<HTMLDivElement>(null);
  const [openedAt] = useState(() => performance.now());
  const [expected] = useState(() => keptRoom.of(name));
  const room = useRoom(place, expected);
  return (
    <div
      ref={place}
      data-room={room && true}
      style={room ? { display: 'grid', minHeight: room } : { display: 'contents' }}
    >
      <LateArrival openedAt={room ? Number.POSITIVE_INFINITY : openedAt} keepsRoomAs={name}>
        {children}
      </LateArrival>
    </div>
  );
}
