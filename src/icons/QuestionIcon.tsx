/*
 * Draws a question mark in a circle. The dot is a fill without a stroke, so its radius stays 1.1.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function QuestionIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <circle cx="12" cy="12" r="9" />
      <path d="M9.5 9.6a2.6 2.6 0 1 1 3.9 2.25c-.85.5-1.4 1-1.4 1.9" />
      <circle cx="12" cy="16.6" r="1.1" fill="currentColor" stroke="none" />
    </LineIcon>
  );
}
