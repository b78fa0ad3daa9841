import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { classNames } from '../classNames';
import './HelpText.css';

interface HelpTextProps {
  id?: string;
  className?: string;
  children?: ReactNode;
}

function animateHeight(oldHeight: number, element: HTMLElement, newHeight: number): void {
  const duration = Number.parseFloat(getComputedStyle(element).getPropertyValue('--calm')) || 0;
  element.animate?.([{ height: `${oldHeight}px` }, { height: `${newHeight}px` }], {
    duration,
    easing: 'ease-out',
  });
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
    const oldHeight = shownHeight.current ?? height;
    shownHeight.current = height;
    if (oldHeight !== height) animateHeight(oldHeight, container.current, height);
  });

  return (
    <span ref={container} className={classNames('HelpText', className)}>
      <span ref={text} id={id}>
        {children}
      </span>
    </span>
  );
}
