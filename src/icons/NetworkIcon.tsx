import { IconFrame, type IconProps } from './IconFrame';

/** A globe. */
export function NetworkIcon(props: IconProps) {
  return (
    <IconFrame fill="none" stroke="currentColor" strokeWidth={2.25} {...props} viewBox="0 0 30 30">
      <circle cx="15" cy="15" r="12" />
      <ellipse cx="15" cy="15" rx="5.25" ry="12" />
      <path d="M4.3 10.5h21.4M4.3 19.5h21.4" />
    </IconFrame>
  );
}
