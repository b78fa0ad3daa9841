export function CardIllustration() {
  return (
    <svg width="160" height="160" viewBox="0 0 160 160" fill="none" aria-hidden="true">
      <ellipse cx="80" cy="140" rx="58" ry="6" fill="#eae8fe" />
      <g transform="rotate(-8 80 80)">
        <rect x="18" y="38" width="124" height="82" rx="12" fill="#8b7cf0" />
        <path d="M18 56h124v16H18z" fill="#5b4bc4" />
        <rect x="32" y="84" width="26" height="20" rx="4" fill="#ffd166" />
        <path d="M32 94h26M45 84v20" stroke="#f4b942" strokeWidth="2" />
        <g fill="#fff">
          <circle cx="112" cy="98" r="10" opacity=".6" />
          <circle cx="124" cy="98" r="10" opacity=".6" />
        </g>
      </g>
      <path
        d="M24 18v10M19 23h10M140 12v10M135 17h10"
        stroke="#8b7cf0"
        strokeWidth="3"
        strokeLinecap="round"
      />
    </svg>
  );
}
