/**
 * Page with a list, and in front of it a magnifying glass with a smiling face, at a fixed 160 by
 * 160.
 */
export function NotFoundIllustration() {
  // The handle comes before the lens, so the ring hides its upper end. The lens is filled white to
  // cover the list behind it; the face has to follow.
  return (
    <svg width="160" height="160" viewBox="0 0 160 160" fill="none" strokeLinecap="round" aria-hidden="true">
      <ellipse cx="80" cy="146" rx="58" ry="6" fill="#eae8fe" />
      <rect x="26" y="18" width="88" height="116" rx="12" fill="#a79bf5" />
      <rect x="34" y="26" width="72" height="100" rx="6" fill="#f7f6ff" />
      <g fill="#d9d3fc">
        <circle cx="48" cy="42" r="6" />
        <circle cx="48" cy="66" r="6" />
        <circle cx="48" cy="90" r="6" />
      </g>
      <path d="M62 42h32M62 66h24M62 90h24" stroke="#d9d3fc" strokeWidth="6" />
      <path d="m121 115 17 17" stroke="#ffd166" strokeWidth="12" />
      <circle cx="100" cy="94" r="29" fill="#fff" stroke="#8b7cf0" strokeWidth="8" />
      <path d="M90 88v3M110 88v3M91 102q9 8 18 0" stroke="#8b7cf0" strokeWidth="5" />
      <path d="M136 36v10M131 41h10M14 62v8M10 66h8" stroke="#8b7cf0" strokeWidth="3" />
    </svg>
  );
}
