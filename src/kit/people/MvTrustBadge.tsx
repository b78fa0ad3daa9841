import { type CSSProperties, type ReactNode, useState } from 'react';
import { classNames } from '../classNames';
import './MvTrustBadge.css';

export interface MvTrustBadgeProps {
  /** What sits inside the ring. */
  children?: ReactNode;
  /** The trust score, from 0 to 100. */
  value?: number;
  /** Diameter, in pixels. */
  size?: number;
  /** Of the ring, where 44 is the diameter. */
  thickness?: number;
  /** Leaves out the number and the arc. */
  invisible?: boolean;
  /** Leaves out the track below the arc. */
  withoutPlaceholder?: boolean;
  classes?: Partial<
    Record<'root' | 'badge' | 'progress' | 'placeholder' | 'circle' | 'content' | 'trustSVG', string>
  >;
}

const BOX = 44;

/** The score as it is written, if it is. */
export function trustText({ value = 0, invisible }: MvTrustBadgeProps): string {
  if (invisible) return '';
  return value > 100 ? '100+' : String(Math.round(value));
}

/** Several apps draw on one page: an id of React's would name a gradient in each of them. */
const randomId = () => `trust-${Math.random().toString(36).slice(2)}`;

/** A ring whose arc and number say how far a person is trusted. */
export function MvTrustBadge({
  children,
  value = 0,
  size = 40,
  thickness = 2.5,
  invisible = false,
  withoutPlaceholder = false,
  classes = {},
}: MvTrustBadgeProps) {
  const [gradient] = useState(randomId);
  const number = trustText({ value, invisible });
  const share = invisible ? 0 : Math.min(Math.max(value, 0), 100);
  const radius = (BOX - thickness) / 2;
  // From 12 o'clock on, clockwise.
  const ring = {
    d: `M${BOX / 2} ${thickness / 2}a${radius} ${radius} 0 1 1 0 ${2 * radius}a${radius} ${radius} 0 1 1 0 ${-2 * radius}`,
    strokeWidth: thickness,
  };

  return (
    <span
      className={classNames('MvTrustBadge', classes.root)}
      style={{ '--size': `${size}px` } as CSSProperties}
    >
      <svg
        className={classNames('MvTrustBadge--ring', classes.trustSVG)}
        viewBox={`0 0 ${BOX} ${BOX}`}
        fill="none"
        aria-hidden="true"
      >
        {!withoutPlaceholder && (
          <path
            {...ring}
            className={classNames('MvTrustBadge--track', classes.circle, classes.placeholder)}
          />
        )}
        {share > 0 && (
          <>
            <linearGradient id={gradient} gradientUnits="userSpaceOnUse" x2={BOX} y2={BOX}>
              <stop className="MvTrustBadge--from" />
              <stop className="MvTrustBadge--to" offset="1" />
            </linearGradient>
            <path
              {...ring}
              className={classNames(classes.circle, classes.progress)}
              stroke={`url(#${gradient})`}
              strokeLinecap="round"
              pathLength="100"
              strokeDasharray={`${share} 100`}
            />
          </>
        )}
      </svg>
      <span className={classNames('MvTrustBadge--content', classes.content)}>{children}</span>
      {number && <span className={classNames('MvTrustBadge--number', classes.badge)}>{number}</span>}
    </span>
  );
}
