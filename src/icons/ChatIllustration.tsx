/**
 * Two overlapping speech bubbles at a fixed 96 by 96: a violet one with two text lines, then a
 * pale one with three dots. The white outline of the second keeps them apart where it covers the
 * first.
 */
export function ChatIllustration() {
  return (
    <svg width="96" height="96" viewBox="0 0 96 96" fill="none" aria-hidden="true">
      <path
        d="M16 12h44a8 8 0 0 1 8 8v24a8 8 0 0 1-8 8H34L20 63V52h-4a8 8 0 0 1-8-8V20a8 8 0 0 1 8-8Z"
        fill="#835bf9"
      />
      <path
        d="M42 38h38a8 8 0 0 1 8 8v22a8 8 0 0 1-8 8h-4v11L62 76H42a8 8 0 0 1-8-8V46a8 8 0 0 1 8-8Z"
        fill="#eae8fe"
        stroke="#fff"
        strokeWidth="4"
      />
      <path d="M20 25h36M20 34h12" stroke="#fff" strokeWidth="4" strokeLinecap="round" />
      <g fill="#835bf9">
        <circle cx="49" cy="57" r="3.5" />
        <circle cx="61" cy="57" r="3.5" />
        <circle cx="73" cy="57" r="3.5" />
      </g>
    </svg>
  );
}
