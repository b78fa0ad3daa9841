import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { classNames } from '../classNames';
import './HelpText.css';

interface HelpTextProps {
  id?: string;
  className?: string;
  children?: ReactNode;
}

function animateHeight(before: number, element: HTMLElement, after: number): void {
  const duration = Number.parseFloat(getComputedStyle(element).getPropertyValue('--calm')) || 0;
  element.animate?.([{ height: `${before}px` }, { height: `${after}px` }], { duration, easing: 'ease-out' });
}

/** Hint or error messages below a field. Animates its height, so that the content below doesn't jump. */
export function HelpText({ id, className, children }: HelpTextProps) {
  const container = useRef<HTMLSpanElement>(null);
  const text = useRef<HTMLSpanElement>(null);
  const shownHeight = useRef<number>(undefined);

  useLayoutEffect(() => {
    if (!container.current || !text.current) return;
    // Reading the height forces a layout, so it is skipped without text.
    const height = text.current.hasChildNodes() ? text.current.offsetHeight : 0;
    const before = shownHeight.current ?? height;
    shownHeight.current = height;
    if (before !== height) animateHeight(before, container.current, height);
  });

  return (
    <span ref={container} className={classNames('HelpText', className)}>
      <span ref={text} id={id}>
        {children}
      </span>
    </span>
  );
}
