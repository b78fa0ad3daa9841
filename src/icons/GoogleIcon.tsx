/*
 * Ring-shaped letter G in four fixed colours. Each later stroke starts where the one before it
 * ends, such as at (404, 435), so moving one end opens a gap.
 */
import { IconFrame, type IconProps } from './IconFrame';

export function GoogleIcon(props: IconProps) {
  return (
    <IconFrame {...props} viewBox="0 0 533.5 544.3">
      <g fill="none" strokeWidth={105}>
        <path stroke="#4285f4" d="M267 275h213a213 213 0 0 1-76 160" />
        <path stroke="#34a853" d="M404 435A213 213 0 0 1 77 369" />
        <path stroke="#fbbc04" d="M77 369a213 213 0 0 1 0-194" />
        <path stroke="#ea4335" d="M77 175a213 213 0 0 1 348-45" />
      </g>
    </IconFrame>
  );
}
