/** A spanner and a screwdriver crossed in front of a cog: something better is ready. */
export function ToolsIllustration() {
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
      <path d="m70.5 21.5 4 4-5.5 8-6.5-6.500z" fill="#8b90a3" />
      <path d="m41 48 7 7-18.500 18.500a4.950 4.950 0 0 1-7-7z" fill="#fb4c68" />
      <path d="m38 56 2 2M33 61l2 2M28 66l2 2" stroke="#fff" strokeOpacity=".55" strokeWidth="2" />
      <path
        d="M34.800 21.200a12 12 0 0 0-14.300 15.300 12 12 0 0 0 12.800 8.100l28.600 28.600a6 6 0 0 0 8.500-8.500L41.800 36.100a12 12 0 0 0-1.600-10.800l-6.600 6.600-6.300-1.700-1.700-6.300z"
        fill="#825af8"
      />
      <circle cx="66" cy="69" r="2" fill="#fff" />
    </svg>
  );
}
