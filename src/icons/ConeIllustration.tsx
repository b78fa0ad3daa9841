/** Traffic cone, for problems that the user has to fix first. */
export function ConeIllustration() {
  return (
    <svg width="96" height="96" viewBox="0 0 96 96" fill="none" aria-hidden="true">
      <circle cx="48" cy="48" r="46" fill="#eae8fe" />
      <path d="M43 18h10a3 3 0 0 1 2.9 2.2L69 70H27l13.1-49.8A3 3 0 0 1 43 18Z" fill="#fb4c68" />
      <path d="M36.7 33h22.6l2.9 11H33.8ZM31.1 54.5h33.8l2.6 10h-39Z" fill="#fff" />
      <rect x="18" y="69" width="60" height="9" rx="4.5" fill="#835bf9" />
    </svg>
  );
}
