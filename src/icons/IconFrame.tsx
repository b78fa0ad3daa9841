import type { SVGProps } from 'react';
import './IconFrame.css';

/** Icons take their colour in one way: from the text around them, or by `color`. */
type Painted = 'color' | 'fontSize' | 'fill' | 'stroke' | 'strokeWidth';

export interface IconProps extends Omit<SVGProps<SVGSVGElement>, Painted> {
  color?: 'inherit' | 'primary' | 'secondary' | 'error' | 'success' | 'warning' | 'action' | 'disabled';
  fontSize?: 'small' | 'default' | 'medium' | 'large' | 'inherit';
}

/** The frame of every icon: as large as its font size, in the colour of the text, unseen by screen readers unless named. */
export function IconFrame({ className, color, fontSize, ...svg }: IconProps) {
  const isNamed = Boolean(svg['aria-label'] || svg['aria-labelledby']);
  return (
    <svg
      className={className ? `icon ${className}` : 'icon'}
      data-color={color}
      data-size={fontSize}
      fill="currentColor"
      focusable="false"
      role={isNamed ? 'img' : undefined}
      aria-hidden={isNamed ? undefined : true}
      {...svg}
    />
  );
}
