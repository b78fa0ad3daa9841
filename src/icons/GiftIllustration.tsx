/**
 * Wrapped present at a fixed 160 by 160. The lid is wider than the box and covers its top edge;
 * the ribbon is painted over both, from the lid's top at y 54 to the box's bottom at 142.
 */
export function GiftIllustration() {
  return (
    <svg width="160" height="160" viewBox="0 0 160 160" fill="none" aria-hidden="true">
      <ellipse cx="80" cy="146" rx="58" ry="6" fill="#eae8fe" />
      <rect x="32" y="72" width="96" height="70" rx="6" fill="#a79bf5" />
      <rect x="24" y="54" width="112" height="24" rx="6" fill="#8b7cf0" />
      <path d="M70 54h20v88H70z" fill="#ffd166" />
      <g stroke="#f4b942" strokeWidth="8" strokeLinejoin="round">
        <path d="M80 52C60 52 42 42 48 28s28 0 32 24Z" />
        <path d="M80 52c20 0 38-10 32-24s-28 0-32 24Z" />
      </g>
      <path
        d="M20 30v10M15 35h10M138 22v10M133 27h10"
        stroke="#8b7cf0"
        strokeWidth="3"
        strokeLinecap="round"
      />
    </svg>
  );
}
