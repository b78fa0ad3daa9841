export const PurchaseConfirmedIllustration = () => (
  <svg className="PurchaseConfirmed--picture" viewBox="0 0 193 218" fill="none" aria-hidden="true">
    <g fill="#d9d4fd">
      <rect x="8" y="40" width="18" height="18" rx="5" transform="rotate(-14 17 49)" />
      <rect x="166" y="22" width="14" height="14" rx="4" transform="rotate(18 173 29)" />
      <rect x="172" y="136" width="18" height="18" rx="5" transform="rotate(10 181 145)" />
      <rect x="2" y="150" width="12" height="12" rx="4" transform="rotate(22 8 156)" />
    </g>
    <ellipse cx="96" cy="206" rx="66" ry="7" fill="#eae8fe" />
    <path d="M62 58c0-40 68-40 68 0" stroke="#6a3eea" strokeWidth="8" strokeLinecap="round" />
    <rect x="70" y="34" width="30" height="42" rx="5" fill="#ffd166" transform="rotate(-9 85 55)" />
    <rect x="98" y="30" width="28" height="46" rx="5" fill="#fb8da0" transform="rotate(8 112 53)" />
    <path d="M40 66h112l10 128a10 10 0 0 1-10 10H40a10 10 0 0 1-10-10Z" fill="#8b7cf0" />
    <path d="M40 66h112l1.600 20H38.400Z" fill="#7b52f3" />
    <circle cx="96" cy="142" r="34" fill="#fff" />
    <path
      d="m80 143 12 12 22-25"
      stroke="#69bb7b"
      strokeWidth="9"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </svg>
);
