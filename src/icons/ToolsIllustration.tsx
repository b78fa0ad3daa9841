/** For available updates. */
export function ToolsIllustration() {
  // The gear is a thick ring with eight short strokes around it, and the tools are painted over
  // it. The wrench is drawn upright around the origin; SVG applies the transform list from right
  // to left, so it is turned by -45 degrees first and moved afterwards. The point 0, 46 in its
  // handle thus lands near 64.5, 64.5, beside the white dot.
  return (
    <svg
      width="96"
      height="96"
      viewBox="0 0 96 96"
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden="true"
    >
      <circle cx="48" cy="48" r="30" stroke="#eae8fe" strokeWidth="12" />
      <path
        d="M48 8v10M48 78v10M8 48h10M78 48h10M19.7 19.7l7 7M69.3 69.3l7 7M19.7 76.3l7-7M69.3 26.7l7-7"
        stroke="#eae8fe"
        strokeWidth="11"
      />
      <path d="M66 30 42 54" stroke="#b9bcc8" strokeWidth="5" />
      <path d="m70.5 21.5 4 4-5.5 8-6.5-6.5z" fill="#8b90a3" />
      <path d="m41 48 7 7-18.5 18.5a4.95 4.95 0 0 1-7-7z" fill="#fb4c68" />
      <path d="m38 56 2 2M33 61l2 2M28 66l2 2" stroke="#fff" strokeOpacity=".55" strokeWidth="2" />
      <path
        transform="translate(32 32) rotate(-45)"
        d="M-5-13.1V-3a5 5 0 0 0 10 0v-10.1A14 14 0 0 1 5.5 12.9V46a5.5 5.5 0 0 1-11 0V12.9A14 14 0 0 1-5-13.1Z"
        fill="#835bf9"
      />
      <circle cx="63.5" cy="63.5" r="2" fill="#fff" />
    </svg>
  );
}
