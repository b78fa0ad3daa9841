import { IconFrame, type IconProps } from './IconFrame';

interface LineIconProps extends IconProps {
  /** Stroke width, in units of the view box. */
  weight?: number;
}

/** Base of the icons that consist of strokes in the text colour. */
export function LineIcon({ weight = 1.75, viewBox = '0 0 24 24', children, ...icon }: LineIconProps) {
  return (
    <IconFrame {...icon} viewBox={viewBox}>
      <g fill="none" stroke="currentColor" strokeWidth={weight} strokeLinecap="round" strokeLinejoin="round">
        {children}
      </g>
    </IconFrame>
  );
}
