import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { classNames } from '../classNames';
import './HelpText.css';

interface HelpTextProps {
  id?: string;
  className?: string;
  children?: ReactNode;
}

/** Moves an element from its former height to its new one. */
function growFrom(before: number, element: HTMLElement, after: number): void {
  const duration = Number.parseFloat(getComputedStyle(element).getPropertyValue('--calm')) || 0;
  element.animate?.([{ height: `${before}px` }, { height: `${after}px` }], { duration, easing: 'ease-out' });
}

/** The text under a field: a hint, or what is wrong. What stands below makes room for it without a jump. */
export function HelpText({ id, className, children }: HelpTextProps) {
  const room = useRef<HTMLSpanElement>(null);
  const text = useRef<HTMLSpanElement>(null);
  const shownHeight = useRef<number>(undefined);

  useLayoutEffect(() => {
    if (!room.current || !text.current) return;
    // Measuring makes the browser lay out the page: there is no need to while there is no text.
    const height = text.current.hasChildNodes() ? text.current.offsetHeight : 0;
    const before = shownHeight.current ?? height;
    shownHeight.current = height;
    if (before !== height) growFrom(before, room.current, height);
  });

  return (
    <span ref={room} className={classNames('HelpText', className)}>
      <span ref={text} id={id}>
        {children}
      </span>
    </span>
  );
}
