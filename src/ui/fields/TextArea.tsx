import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { TextElement, TextElementProps } from './TextElement';

interface TextAreaProps extends TextElementProps {
  /** How high it is without a text, in pixels. */
  least?: number;
}

/** A text of many lines that grows while it is typed. */
export function TextArea({ value, onChangeRef, least = 80, ...textarea }: TextAreaProps) {
  const area = useRef<HTMLTextAreaElement>(null);
  useImperativeHandle(onChangeRef, () => area.current as TextElement, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: its height follows its text
  useLayoutEffect(() => {
    const frame = area.current?.parentElement;
    if (!area.current || !frame) return;
    // What stands around it must not move while it is measured: a list that is scrolled to its end would lose the place.
    frame.style.minHeight = `${frame.offsetHeight}px`;
    area.current.style.height = '0';
    const { scrollHeight, offsetHeight, clientHeight } = area.current;
    // Its borders are part of its height, but not of what can be scrolled.
    area.current.style.height = `${Math.max(scrollHeight + offsetHeight - clientHeight, least)}px`;
    frame.style.minHeight = '';
  }, [value, least]);

  return <textarea {...textarea} ref={area} value={String(value ?? '')} rows={1} />;
}
