/**
 * Draws a smiling gold star with two small violet ones beside it, above a pale oval. Its role and
 * label make it an image named "Trust" for screen readers. The wide strokes have the colour of the
 * fills and round joins, which soften the points of the stars.
 */
export function TrustIllustration() {
  return (
    <svg width="120" height="104" viewBox="0 0 120 104" fill="none" role="img" aria-label="Trust">
      <ellipse cx="60" cy="97" rx="34" ry="5" fill="#eae8fe" />
      <g strokeLinejoin="round" strokeWidth="8">
        <path
          d="m60 14 11.5 23.5 26 3.7-18.8 18.2 4.5 25.8L60 73 36.8 85.2l4.5-25.8L22.5 41.2l26-3.7Z"
          fill="#ffd166"
          stroke="#ffd166"
        />
      </g>
      <path d="M50 49v4M70 49v4" stroke="#6a3eea" strokeWidth="5" strokeLinecap="round" />
      <path d="M50 61c5 6.5 15 6.5 20 0" stroke="#6a3eea" strokeWidth="4" strokeLinecap="round" />
      <g fill="#8b7cf0" stroke="#8b7cf0" strokeWidth="3" strokeLinejoin="round">
        <path d="m15 62 2.8 5.7 6.2.9-4.5 4.4 1.1 6.2-5.6-2.9-5.6 2.9 1.1-6.2L6 68.6l6.2-.9Z" />
        <path d="m104 12 2.3 4.7 5.2.7-3.7 3.7.9 5.1-4.7-2.4-4.7 2.4.9-5.1-3.7-3.7 5.2-.7Z" />
      </g>
    </svg>
  );
}
