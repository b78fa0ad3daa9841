import { type CSSProperties, type ReactNode, useState } from 'react';
import { classNames } from '../classNames';
import './MvTrustBadge.css';

export interface MvTrustBadgeProps {
  children?: ReactNode;
  /** Trust score, from 0 to 100. */
  value?: number;
  /** Diameter, in px. */
  size?: number;
  /** Stroke width of the ring, relative to a diameter of 44. */
  thickness?: number;
  /** Hides the number and the arc. */
  invisible?: boolean;
  /** Hides the track below the arc. */
  withoutPlaceholder?: boolean;
  classes?: Partial<
    Record<'root' | 'badge' | 'progress' | 'placeholder' | 'circle' | 'content' | 'trustSVG', string>
  >;
}

const VIEW_BOX_SIZE = 44;

/** Displayed score; empty if it is invisible. */
export function trustText({ value = 0, invisible }: MvTrustBadgeProps): string {
  if (invisible) return '';
  return value > 100 ? '100+' : String(Math.round(value));
}

/** `useId` isn't unique here: several React roots share the page. */
const randomId = () => `trust-${Math.random().toString(36).slice(2)}`;

/** Ring whose arc and number show the trust score. */
export function MvTrustBadge({
  children,
  value = 0,
  size = 40,
  thickness = 2.5,
  invisible = false,
  withoutPlaceholder = false,
  classes = {},
}: MvTrustBadgeProps) {
  const [gradientId] = useState(randomId);
  const number = trustText({ value, invisible });
  const percentage = invisible ? 0 : Math.min(Math.max(value, 0), 100);
  const radius = (VIEW_BOX_SIZE - thickness) / 2;
  // Circle, clockwise from 12 o'clock.
  const ring = {
    d: `M${VIEW_BOX_SIZE / 2} ${thickness / 2}a${radius} ${radius} 0 1 1 0 ${2 * radius}a${radius} ${radius} 0 1 1 0 ${-2 * radius}`,
    strokeWidth: thickness,
  };

  return (
    <span
      className={classNames('MvTrustBadge', classes.root)}
      style={{ '--size': `${size}px` } as CSSProperties}
    >
      <svg
        className={classNames('MvTrustBadge--ring', classes.trustSVG)}
        viewBox={`0 0 ${VIEW_BOX_SIZE} ${VIEW_BOX_SIZE}`}
        fill="none"
        aria-hidden="true"
      >
        {!withoutPlaceholder && (
          <path
            {...ring}
            className={classNames('MvTrustBadge--track', classes.circle, classes.placeholder)}
          />
        )}
        {percentage > 0 && (
          <>
            <linearGradient
              id={gradientId}
              gradientUnits="userSpaceOnUse"
              x2={VIEW_BOX_SIZE}
              y2={VIEW_BOX_SIZE}
            >
              <stop className="MvTrustBadge--from" />
              <stop className="MvTrustBadge--to" offset="1" />
            </linearGradient>
            <path
              {...ring}
              className={classNames(classes.circle, classes.progress)}
              stroke={`url(#${gradientId})`}
              strokeLinecap="round"
              pathLength="100"
              strokeDasharray={`${percentage} 100`}
            />
          </>
        )}
      </svg>
      <span className={classNames('MvTrustBadge--content', classes.content)}>{children}</span>
      {number && <span className={classNames('MvTrustBadge--number', classes.badge)}>{number}</span>}
    </span>
  );
}
