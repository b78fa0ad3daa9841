import { IconFrame, type IconProps } from './IconFrame';

interface LineIconProps extends IconProps {
  /** Of the line, in units of the drawing. */
  weight?: number;
}

/** The frame of the icons that are drawn with one line. The line takes the colour of the text, and nothing fills it. */
export function LineIcon({ weight = 1.75, viewBox = '0 0 24 24', children, ...icon }: LineIconProps) {
  return (
    <IconFrame {...icon} viewBox={viewBox}>
      <g fill="none" stroke="currentColor" strokeWidth={weight} strokeLinecap="round" strokeLinejoin="round">
        {children}
      </g>
    </IconFrame>
  );
}
