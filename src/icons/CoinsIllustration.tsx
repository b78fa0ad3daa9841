/**
 * Two stacks of coins with three loose coins above them, at a fixed 180 by 140. SVG paints in
 * document order, so the order gives the depth: the darker sides first, then the lighter top
 * faces, then the pale rims. The star has to follow the largest loose coin, or that coin would
 * hide it.
 */
export function CoinsIllustration() {
  return (
    <svg width="180" height="140" viewBox="0 0 180 140" fill="none" aria-hidden="true">
      <ellipse cx="90" cy="130" rx="70" ry="6" fill="#eae8fe" />
      <g fill="#f4b942">
        <path d="M38 104h44v14c0 5-10 8-22 8s-22-3-22-8ZM98 84h48v34c0 5-11 8-24 8s-24-3-24-8Z" />
      </g>
      <g fill="#ffd166">
        <ellipse cx="60" cy="104" rx="22" ry="8" />
        <ellipse cx="122" cy="84" rx="24" ry="9" />
      </g>
      <g stroke="#fff0c2" strokeWidth="2">
        <path d="M38 112c0 5 10 8 22 8s22-3 22-8M98 95c0 6 11 9 24 9s24-3 24-9M98 107c0 6 11 9 24 9s24-3 24-9" />
      </g>
      <g fill="#ffd166" stroke="#f4b942" strokeWidth="4">
        <circle cx="72" cy="54" r="22" />
        <circle cx="112" cy="30" r="13" />
        <circle cx="30" cy="66" r="10" />
      </g>
      <path d="m72 42 3.6 7.8 8.4 1-6.2 5.8 1.6 8.4-7.4-4.2-7.4 4.2 1.6-8.4-6.2-5.8 8.4-1Z" fill="#fff0c2" />
      <path
        d="M40 26v10M35 31h10M152 48v10M147 53h10M92 6v8M88 10h8"
        stroke="#8b7cf0"
        strokeWidth="3"
        strokeLinecap="round"
      />
    </svg>
  );
}
