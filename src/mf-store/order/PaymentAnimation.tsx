import type { CSSProperties, ReactNode } from 'react';
import './PaymentAnimation.css';

export type PaymentVariant = 'processing' | 'success' | 'failed';

/** Duration of each animation, in ms. `processing` repeats. */
export const animationDurations: Record<PaymentVariant, number> = {
  processing: 3160,
  success: 1568,
  failed: 2002,
};

const ring = <circle className="PaymentAnimation--ring" cx="100" cy="100" r="62" pathLength="1" />;

const drawings: Record<PaymentVariant, ReactNode> = {
  processing: (
    <>
      <rect x="45" y="70" width="110" height="70" rx="12" fill="#8b7cf0" />
      <path d="M45 86h110v15H45z" fill="#4a22c4" />
      <rect x="57" y="117" width="34" height="8" rx="4" fill="#eae8fe" />
      <g className="PaymentAnimation--coins" fill="#ffd166" stroke="#f4b942" strokeWidth="3">
        <circle cx="72" cy="48" r="10" />
        <circle cx="100" cy="48" r="10" />
        <circle cx="128" cy="48" r="10" />
      </g>
    </>
  ),
  success: (
    <>
      {ring}
      <path className="PaymentAnimation--sign" d="m72 102 20 20 38-42" pathLength="1" />
    </>
  ),
  failed: (
    <>
      {ring}
      <path className="PaymentAnimation--sign" d="m78 78 44 44M122 78l-44 44" pathLength="1" />
    </>
  ),
};

export const PaymentAnimation = ({ variant }: { variant: PaymentVariant }) => (
  <svg
    className="PaymentAnimation"
    data-variant={variant}
    style={{ '--play-time': `${animationDurations[variant]}ms` } as CSSProperties}
    width="200"
    height="200"
    viewBox="0 0 200 200"
    aria-hidden="true"
  >
    {drawings[variant]}
  </svg>
);
