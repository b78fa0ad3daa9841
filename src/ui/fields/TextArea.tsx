import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { TextElement, TextElementProps } from './TextElement';

interface TextAreaProps extends TextElementProps {
  /** Minimum height in pixels. */
  minHeight?: number;
}

export function TextArea({ value, onChangeRef, minHeight = 80, ...textarea }: TextAreaProps) {
  const area = useRef<HTMLTextAreaElement>(null);
  useImperativeHandle(onChangeRef, () => area.current as TextElement, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: measures again when the text changes
  useLayoutEffect(() => {
    const frame = area.current?.parentElement;
    if (!area.current || !frame) return;
    // Freezes the layout during the measurement. Otherwise a list that is scrolled to its end would lose its
    // position.
    frame.style.minHeight = `${frame.offsetHeight}px`;
    area.current.style.height = '0';
    const { scrollHeight, offsetHeight, clientHeight } = area.current;
    // Unlike `scrollHeight`, the CSS height includes the borders.
    area.current.style.height = `${Math.max(scrollHeight + offsetHeight - clientHeight, minHeight)}px`;
    frame.style.minHeight = '';
  }, [value, minHeight]);

  return <textarea {...textarea} ref={area} value={String(value ?? '')} rows={1} />;
}
