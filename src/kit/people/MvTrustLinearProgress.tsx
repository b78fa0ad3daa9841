import type { CSSProperties } from 'react';
import './MvTrustLinearProgress.css';

interface MvTrustLinearProgressProps {
  /** Trust score, from 0 to 100. */
  value: number;
  /**
   * `default` fits the whole gradient into the filled part. `static` stretches it over the whole track, so
   * that the colour at the end of the filled part depends on the value.
   */
  variant?: 'default' | 'static';
  /** Replaces the value in the badge. An empty text hides the badge, as does a value of 0. */
  customText?: string;
  'aria-label'?: string;
}

export function MvTrustLinearProgress({
  value,
  variant = 'default',
  customText,
  ...labelProps
}: MvTrustLinearProgressProps) {
  const percentage = Math.min(Math.max(value, 0), 100);
  const badge = customText ?? Math.round(percentage);
  return (
    <div
      className="MvTrustLinearProgress"
      data-variant={variant}
      style={{ '--filled': `${percentage}%` } as CSSProperties}
    >
      <meter {...labelProps} className="unseen" max={100} value={percentage} />
      {Boolean(badge) && (
        <span className="MvTrustLinearProgress--badge" aria-hidden="true">
          {badge}
        </span>
      )}
    </div>
  );
}
