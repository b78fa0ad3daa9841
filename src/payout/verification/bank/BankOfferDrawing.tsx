const card = (
  <>
    <rect width="132" height="84" rx="10" fill="#2bb8a3" />
    <path d="M0 56c38-30 84 16 132-22v40a10 10 0 0 1-10 10H10A10 10 0 0 1 0 74Z" fill="#1f9c8a" />
    <rect x="14" y="18" width="22" height="17" rx="4" fill="#f7d154" />
    <path d="M14 26.500h8m6 0h8M25 18v17" stroke="#c99f25" strokeWidth="1.500" />
    <path d="M14 66h42M98 66h20" stroke="#fff" strokeWidth="5" strokeLinecap="round" />
  </>
);

const phone = (
  <>
    <rect width="92" height="150" rx="14" fill="#2b2350" />
    <rect x="6" y="6" width="80" height="138" rx="9" fill="#fff" />
    <rect x="14" y="18" width="64" height="34" rx="7" fill="#7b52f3" />
    <path d="M22 30h22M22 41h38" stroke="#fff" strokeWidth="4.500" strokeLinecap="round" />
    {[66, 86, 106].map((y, row) => (
      <g key={y}>
        <circle cx="21" cy={y} r="6" fill={['#2bb8a3', '#f7b2c4', '#f7d154'][row]} />
        <path d={`M34 ${y}h20M66 ${y}h10`} stroke="#cfc8ee" strokeWidth="4.500" strokeLinecap="round" />
      </g>
    ))}
  </>
);

const coin = (
  <>
    <circle r="13" fill="#f7d154" />
    <circle r="8" fill="none" stroke="#c99f25" strokeWidth="2" />
  </>
);

/** Decorative picture in two formats: the style sheet shows one for phones and one for wide screens. */
export const BankOfferDrawing = () => (
  <>
    <svg className="BankOfferDrawing" data-for="phone" viewBox="0 0 340 170" fill="none" aria-hidden="true">
      <circle cx="290" cy="24" r="70" fill="#fff" fillOpacity=".12" />
      <g transform="translate(60 26)">{phone}</g>
      <g transform="translate(150 58) rotate(-8)">{card}</g>
      <g transform="translate(300 136)">{coin}</g>
      <g transform="translate(32 48)">{coin}</g>
    </svg>
    <svg className="BankOfferDrawing" data-for="wide" viewBox="0 0 640 150" fill="none" aria-hidden="true">
      <circle cx="560" cy="10" r="110" fill="#fff" fillOpacity=".12" />
      <circle cx="80" cy="160" r="90" fill="#fff" fillOpacity=".08" />
      <g transform="translate(150 42) rotate(-8)">{card}</g>
      <g transform="translate(278 22)">{phone}</g>
      <g transform="translate(392 24) rotate(8)">{card}</g>
      <g transform="translate(108 44)">{coin}</g>
      <g transform="translate(566 110)">{coin}</g>
    </svg>
  </>
);
