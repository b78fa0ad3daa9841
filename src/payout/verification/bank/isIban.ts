const FORM = /^[A-Z]{2}\d{2}[A-Z\d]{11,30}$/;

/** An account number whose two check digits fit: a slip of one digit shows. */
export function isIban(text: string): boolean {
  const iban = text.toUpperCase();
  if (!FORM.test(iban)) return false;
  const digits = [...iban.slice(4), ...iban.slice(0, 4)].map((sign) => Number.parseInt(sign, 36)).join('');
  return BigInt(digits) % 97n === 1n;
}
