export function BookIllustration() {
  return (
    <svg width="96" height="96" viewBox="0 0 96 96" fill="none" aria-hidden="true">
      <ellipse cx="48" cy="82" rx="36" ry="5" fill="#eae8fe" />
      <path d="M8 24c14-5 28-4 40 4 12-8 26-9 40-4v48c-14-5-28-4-40 4-12-8-26-9-40-4Z" fill="#835bf9" />
      <path d="M14 20c12-4 24-3 34 4v46c-10-7-22-8-34-4Z" fill="#fff" stroke="#d9d4fd" strokeWidth="2" />
      <path d="M82 20c-12-4-24-3-34 4v46c10-7 22-8 34-4Z" fill="#f7f6ff" stroke="#d9d4fd" strokeWidth="2" />
      <g stroke="#b9b0f8" strokeWidth="3" strokeLinecap="round">
        <path d="M21 30c7-1.5 13-1 20 2M21 40c7-1.5 13-1 20 2M21 50c7-1.5 13-1 20 2M55 42c7-3 13-3.5 20-2M55 52c7-3 13-3.5 20-2" />
      </g>
      <path d="M62 17.500v18l5-4 5 3.500V17c-3.5-.4-7-.2-10 .5Z" fill="#fb4c68" />
    </svg>
  );
}
