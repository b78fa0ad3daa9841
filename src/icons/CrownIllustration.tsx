/**
 * Gold crown with gems, at a fixed 38 by 38. A translucent orange shape over the right half shades
 * it; the band, the balls on the points and the gems come later, so the shading doesn't tint them.
 */
export function CrownIllustration() {
  return (
    <svg width="38" height="38" viewBox="0 0 38 38" fill="none" aria-hidden="true">
      <path d="M6 30 3.5 13.5l8.5 5.5L19 7l7 12 8.5-5.5L32 30Z" fill="#ffca28" />
      <path d="M19 7l7 12 8.5-5.5L32 30H19Z" fill="#f19534" opacity="0.35" />
      <path d="M6 28h26v4.5a1.5 1.5 0 0 1-1.5 1.5h-23A1.5 1.5 0 0 1 6 32.5Z" fill="#f19534" />
      <path d="M6 28h26v1.5H6Z" fill="#fff59d" />
      <g fill="#ffca28" stroke="#f19534" strokeWidth="0.75">
        <circle cx="3.5" cy="12.5" r="2.25" />
        <circle cx="19" cy="6" r="2.5" />
        <circle cx="34.5" cy="12.5" r="2.25" />
      </g>
      <path d="m19 18.5 2.5 3.5-2.5 3.5-2.5-3.5Z" fill="#26626b" />
      <circle cx="11.5" cy="24" r="1.5" fill="#6d3a67" />
      <circle cx="26.5" cy="24" r="1.5" fill="#6d3a67" />
    </svg>
  );
}
