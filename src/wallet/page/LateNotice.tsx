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
 * Shows a notice as soon as it has loaded. Reserves its height from the last visit, so that the buttons below
 * don't move.
 */
export function LateNotice({ name, children }: LateNoticeProps) {
  const container = useRef<HTMLDivElement>(null);
  const [expectedHeight] = useState(() => reservedHeight.of(name));
  const height = useReservedHeight(container, expectedHeight);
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
