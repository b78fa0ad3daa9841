import type { SVGProps } from 'react';
import './IconFrame.css';

/** SVG props that icons don't accept. `IconProps` has its own `color` and `fontSize` instead. */
type PaintProps = 'color' | 'fontSize' | 'fill' | 'stroke' | 'strokeWidth';

export interface IconProps extends Omit<SVGProps<SVGSVGElement>, PaintProps> {
  color?: 'inherit' | 'primary' | 'secondary' | 'error' | 'success' | 'warning' | 'action' | 'disabled';
  fontSize?: 'small' | 'default' | 'medium' | 'large' | 'inherit';
}

/**
 * Base of all icons. Inherits size and colour from the text, and is hidden from screen readers unless it has
 * a label.
 */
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
