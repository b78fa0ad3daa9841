import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { TextElement, TextElementProps } from './TextElement';

const ONE_LINE = 44;

interface TextAreaProps extends TextElementProps {
  /** From this height on, in pixels, the area follows its text; a shorter text gets one line. */
  growsFrom?: number;
}

/** A text of many lines that grows while it is typed. */
export function TextArea({ value, onChangeRef, growsFrom = 80, ...textarea }: TextAreaProps) {
  const area = useRef<HTMLTextAreaElement>(null);
  useImperativeHandle(onChangeRef, () => area.current as TextElement, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: its height follows its text
  useLayoutEffect(() => {
    const frame = area.current?.parentElement;
    if (!area.current || !frame) return;
    // What stands around it must not move while it is measured: a list that is scrolled to its end would lose the place.
    frame.style.minHeight = `${frame.offsetHeight}px`;
    area.current.style.height = '0';
    const { scrollHeight } = area.current;
    area.current.style.height = `${scrollHeight > growsFrom ? scrollHeight : ONE_LINE}px`;
    frame.style.minHeight = '';
  }, [value]);

  return <textarea {...textarea} ref={area} value={String(value ?? '')} rows={1} />;
}
