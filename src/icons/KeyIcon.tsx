/*
 * Solid key. Handle and hole belong to one path, and evenodd keeps the inner circle empty
 * whichever way it is drawn.
 */
import { IconFrame, type IconProps } from './IconFrame';

export function KeyIcon(props: IconProps) {
  return (
    <IconFrame {...props} viewBox="0 0 22 12">
      <path
        fillRule="evenodd"
        d="M6 0a6 6 0 0 1 5.65 4H20.5A1.5 1.5 0 0 1 22 5.5V9a1.5 1.5 0 0 1-3 0V8h-2v1a1.5 1.5 0 0 1-3 0V8h-2.35A6 6 0 1 1 6 0Zm0 3.75a2.25 2.25 0 1 0 0 4.5 2.25 2.25 0 0 0 0-4.5Z"
      />
    </IconFrame>
  );
}
