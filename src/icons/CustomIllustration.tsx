/**
 * Page with a picture and text lines, and a red pencil painted last so that it covers the page.
 * The yellow tip reuses the pencil's points (52, 74), (55, 63) and (63, 71), so both paths must
 * move together.
 */
export function CustomIllustration() {
  return (
    <svg width="96" height="96" viewBox="0 0 96 96" fill="none" aria-hidden="true">
      <ellipse cx="46" cy="86" rx="32" ry="4" fill="#eae8fe" />
      <rect x="14" y="10" width="58" height="72" rx="8" fill="#f7f6ff" stroke="#d9d4fd" strokeWidth="2" />
      <rect x="22" y="19" width="42" height="20" rx="5" fill="#835bf9" />
      <path
        d="m26 35 8-8 6 5 8-9 12 12"
        stroke="#fff"
        strokeWidth="3"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <path d="M23 49h38M23 58h28M23 67h18" stroke="#b9b0f8" strokeWidth="4" strokeLinecap="round" />
      <path d="m52 74 3-11 22-22a4.5 4.5 0 0 1 6.4 0l1.6 1.600a4.5 4.5 0 0 1 0 6.400L63 71Z" fill="#fb4c68" />
      <path d="m52 74 3-11 8 8Z" fill="#ffd166" />
    </svg>
  );
}
