import type { CSSProperties } from 'react';
import './MvTrustLinearProgress.css';

interface MvTrustLinearProgressProps {
  /** The trust level, from 0 to 100. */
  value: number;
  /** The colours run over the filled part, or over the whole track, so that the end of the filled part tells the level. */
  variant?: 'default' | 'static';
  /** In the badge, instead of the value. A zero is none. */
  customText?: string;
  /** What the bar measures. */
  'aria-label'?: string;
}

/** How far a person is trusted, as a bar with the level at its end. */
export function MvTrustLinearProgress({
  value,
  variant = 'default',
  customText,
  ...name
}: MvTrustLinearProgressProps) {
  const filled = Math.min(Math.max(value, 0), 100);
  const badge = customText ?? Math.round(filled);
  return (
    <div
      className="MvTrustLinearProgress"
      data-variant={variant}
      style={{ '--filled': `${filled}%` } as CSSProperties}
    >
      <meter {...name} className="unseen" max={100} value={filled} />
      {Boolean(badge) && (
        <span className="MvTrustLinearProgress--badge" aria-hidden="true">
          {badge}
        </span>
      )}
    </div>
  );
}
