/**
 * Headphones, a screen with a play sign and a game controller in a row. Large parts are white, so
 * they need a darker background to show.
 */
export function EntertainmentIllustration() {
  // No height is given, so unless CSS sets one it follows from the view box: 200 * 88 / 264 is
  // about 67.
  return (
    <svg width="200" viewBox="0 0 264 88" fill="none" aria-hidden="true">
      <path d="M14 54V42a26 26 0 0 1 52 0v12" stroke="#fff" strokeWidth="6" strokeLinecap="round" />
      <rect x="8" y="46" width="16" height="28" rx="7" fill="#fa7d95" />
      <rect x="56" y="46" width="16" height="28" rx="7" fill="#fa7d95" />
      <path
        d="m118 12 14 14 14-14"
        stroke="#fff"
        strokeWidth="5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <rect x="96" y="24" width="72" height="48" rx="8" fill="#fff" />
      <rect x="103" y="31" width="58" height="34" rx="4" fill="#6a3eea" />
      <path d="m126 39 15 9-15 9Z" fill="#ffd166" />
      <path
        d="M206 30h36c10 0 16 30 12 40-3 7-11 5-15-2l-4-6h-22l-4 6c-4 7-12 9-15 2-4-10 2-40 12-40Z"
        fill="#fff"
      />
      <path d="M209 40v12M203 46h12" stroke="#6a3eea" strokeWidth="5" strokeLinecap="round" />
      <circle cx="236" cy="41" r="4" fill="#fb4c68" />
      <circle cx="243" cy="50" r="4" fill="#fea41d" />
    </svg>
  );
}
