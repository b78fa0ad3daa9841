/*
 * Passes a pink padlock and key to ServerRoom as children. There is no svg element here, so the
 * coordinates depend on the one around them.
 */
import { ServerRoom } from './ServerRoom';

export const LockedIllustration = () => (
  <ServerRoom>
    <path d="M140 61v-3a5 5 0 0 1 10 0v3" stroke="#f472a0" strokeWidth="2.5" />
    <rect x="137" y="61" width="16" height="12" rx="2.5" fill="#f472a0" />
    <path d="M145 66v2.5" stroke="#fff" strokeWidth="2.5" />
    <path d="M92 132v22M92 150h6M92 143h5" stroke="#f472a0" strokeWidth="3.5" />
    <circle cx="92" cy="160" r="6" stroke="#f472a0" strokeWidth="3.5" />
  </ServerRoom>
);
