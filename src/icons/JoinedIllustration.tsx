/**
 * Three people amid confetti, the front one in pink with raised arms. The two behind are painted
 * first, then a white outline that sets the front figure off, then its arms, body and head.
 */
export function JoinedIllustration() {
  // The outline repeats the body's curve, so change both together. Its butt caps override the
  // round ones of the svg, which would stick out below the body.
  return (
    <svg width="160" height="132" viewBox="0 0 160 132" fill="none" strokeLinecap="round" aria-hidden="true">
      <ellipse cx="80" cy="123" rx="74" ry="6" fill="#eae8fe" />
      <g fill="#a79bf5">
        <circle cx="29" cy="72" r="13" />
        <path d="M6 122c0-22 9-34 23-34s23 12 23 34Z" />
        <circle cx="131" cy="72" r="13" />
        <path d="M108 122c0-22 9-34 23-34s23 12 23 34Z" />
      </g>
      <path d="M47 122c0-32 13-49 33-49s33 17 33 49" stroke="#fff" strokeWidth="8" strokeLinecap="butt" />
      <path d="M62 88C52 76 50 62 53 42M98 88c10-12 12-26 9-46" stroke="#fa7d95" strokeWidth="11" />
      <g fill="#fa7d95">
        <path d="M47 122c0-32 13-49 33-49s33 17 33 49Z" />
        <circle cx="80" cy="49" r="17" />
      </g>
      <path d="M74 45v3M86 45v3M73 54c4 5 10 5 14 0" stroke="#fff" strokeWidth="3" />
      <path d="M20 32v10M15 37h10M138 26v10M133 31h10" stroke="#8b7cf0" strokeWidth="3" />
      <g fill="#ffd166">
        <circle cx="36" cy="18" r="4" />
        <circle cx="66" cy="13" r="4" />
        <circle cx="118" cy="15" r="4" />
      </g>
    </svg>
  );
}
