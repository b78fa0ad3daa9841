import { type ComponentPropsWithoutRef, useEffect, useRef } from 'react';
import { classNames } from '@/kit/classNames';
import { useNameByHeading } from '@/kit/overlays/useNameByHeading';
import './OverlayCard.css';

interface OverlayCardProps extends Omit<ComponentPropsWithoutRef<'div'>, 'style' | 'className'> {
  /** Class names, such as the width. */
  style?: string;
}

/** The white card of an overlay. The focus enters it when it appears. */
export function OverlayCard({ style, ...element }: OverlayCardProps) {
  const card = useRef<HTMLDivElement>(null);

  useNameByHeading(card);

  useEffect(() => {
    if (!card.current?.contains(document.activeElement)) card.current?.focus();
  }, []);

  return (
    <div
      role="dialog"
      aria-modal="true"
      tabIndex={-1}
      {...element}
      ref={card}
      className={classNames('OverlayCard', style)}
    />
  );
}
