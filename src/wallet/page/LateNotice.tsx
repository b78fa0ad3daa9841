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
 * Notice that may load late. It appears at once. Its height from the last visit is reserved, so that the
 * buttons below don't move.
 */
export function LateNotice({ name, children }: LateNoticeProps) {
  const container = useRef<HTMLDivElement>(null);
  const [expected] = useState(() => reservedHeight.of(name));
  const height = useReservedHeight(container, expected);
  return (
    <div
      ref={container}
      data-room={height && true}
      style={height ? { display: 'grid', minHeight: height } : { display: 'contents' }}
    >
      <LateContent openedAt={Number.POSITIVE_INFINITY} rememberHeightAs={name}>
        {children}
      </LateContent>
    </div>
  );
}
