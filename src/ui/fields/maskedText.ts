import type { Mask, MoneyMask } from './masks';

/** Puts what was typed into the places of a pattern; a fixed sign stands only where something follows it. */
function inPattern(typed: string, pattern: string): string {
  const left = [...typed];
  let text = '';
  let fixed = '';
  for (const place of pattern) {
    if (place !== '9' && place !== '*') {
      fixed += place;
      continue;
    }
    const fits = place === '9' ? /\d/ : /[^\s()]/;
    while (left[0] !== undefined && !fits.test(left[0])) left.shift();
    const sign = left.shift();
    if (sign === undefined) break;
    text += fixed + sign;
    fixed = '';
  }
  return text;
}

/**
 * Comma and point both begin the cents, whichever the language writes; but the other one before three digits stands for
 * thousands, as in "1.990", and so does one that another follows, as in "1.234,50".
 */
function asAmount(typed: string, { precision, separator }: MoneyMask['options']): string {
  const plain = typed.replace(/[.,](?=\d{3}[.,])/g, '').replace(/[^\d.,]/g, '');
  const [whole = '', ...rest] = plain.split(/[.,]/);
  const mark = plain.charAt(whole.length);
  const cents = rest.join('');
  if (!mark) return whole;
  return mark !== separator && cents.length > precision
    ? whole + cents
    : whole + mark + cents.slice(0, precision);
}

/** The text of a masked field while somebody types in it. */
export const maskedText = ({ kind, options }: Mask, typed: string): string =>
  kind === 'money' ? asAmount(typed, options) : inPattern(typed, options.mask);

/** What a store keeps of the text: of money the amount, or null while there is none. */
export function rawValue({ kind, options }: Mask, text: string): string | number | null {
  if (kind === 'custom') return options.getRawValue?.(text) ?? text;
  return /\d/.test(text) ? Number(text.replace(',', '.')) : null;
}

/** A stored value as the field shows it. */
export function shownValue(mask: Mask, value: unknown): string {
  if (value === undefined || value === null || value === '') return '';
  if (mask.kind === 'custom') return maskedText(mask, String(value));
  const { precision, separator } = mask.options;
  return Number.isFinite(Number(value)) ? Number(value).toFixed(precision).replace('.', separator) : '';
}
