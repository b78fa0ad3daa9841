/*
 * Three filled dots in a row; a color from the caller replaces the default, which precedes the
 * spread.
 */
import { IconFrame, type IconProps } from './IconFrame';

export function MenuIcon(props: IconProps) {
  return (
    <IconFrame color="action" {...props} viewBox="0 0 24 24">
      <circle cx="4.75" cy="12" r="2.25" />
      <circle cx="12" cy="12" r="2.25" />
      <circle cx="19.25" cy="12" r="2.25" />
    </IconFrame>
  );
}
