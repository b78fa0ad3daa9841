import './CardBrand.css';

const names = {
  mastercard: 'Mastercard',
  visa: 'Visa',
  amex: 'American Express',
  postepay: 'Postepay',
} as const;

type CardBrandName = keyof typeof names;

/** Logo of a card network, or its name if there is no logo. */
export function CardBrand({ brand }: { brand: string }) {
  const key = brand.toLowerCase();
  const name = Object.hasOwn(names, key) ? names[key as CardBrandName] : brand;
  if (key === 'mastercard') {
    return (
      <svg className="CardBrand" data-brand={key} viewBox="0 0 38 24" role="img" aria-label={name}>
        <circle cx="14" cy="12" r="9" fill="#e5223d" />
        <circle cx="24" cy="12" r="9" fill="#f6a01a" />
        <path d="M19 4.5a9 9 0 0 1 0 15 9 9 0 0 1 0-15" fill="#f3652a" />
      </svg>
    );
  }
  return (
    <span className="CardBrand" data-brand={key} role="img" aria-label={name}>
      {key === 'amex' ? 'AMEX' : name}
    </span>
  );
}
