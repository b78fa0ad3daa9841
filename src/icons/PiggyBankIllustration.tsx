/**
 * Draws a pink piggy bank with a gold coin above its back, at a fixed size and hidden from screen
 * readers. Later shapes cover earlier ones, so the body must follow the legs and the ear to hide
 * their inner ends.
 */
export function PiggyBankIllustration() {
  return (
    <svg width="96" height="96" viewBox="0 0 96 96" fill="none" aria-hidden="true">
      <path d="M28 66h10v14H28zM58 66h10v14H58z" fill="#e8697f" />
      <path d="M14 42c-6 0-8-5-5-9" stroke="#e8697f" strokeWidth="4" strokeLinecap="round" />
      <path d="M34 36 28 24c8-1 14 2 18 8Z" fill="#e8697f" transform="translate(26 0)" />
      <ellipse cx="46" cy="52" rx="33" ry="23" fill="#fb8da0" />
      <rect x="76" y="44" width="12" height="18" rx="6" fill="#e8697f" />
      <circle cx="66" cy="46" r="3" fill="#5b2333" />
      <path d="M34 36c6-2.500 12-3 18-2" stroke="#b8405a" strokeWidth="4" strokeLinecap="round" />
      <circle cx="43" cy="18" r="11" fill="#ffd166" />
      <circle cx="43" cy="18" r="7" stroke="#f4b942" strokeWidth="2" />
    </svg>
  );
}
