import { locale } from '@/lib/locale';
import { isCurrency, literalCurrencyToSymbol } from '@/lib/Money';

/**
 * Pattern in which "9" is a digit and "*" any character but a blank or parenthesis. Others are inserted while
 * typing.
 */
interface CustomMask {
  kind: 'custom';
  options: { mask: string; getRawValue?: (text: string) => string };
}

export interface MoneyMask {
  kind: 'money';
  options: { precision: number; unit: string; separator: string };
}

export type Mask = CustomMask | MoneyMask;

interface KeyboardProps {
  inputMode: 'numeric' | 'decimal' | 'tel' | 'text';
  autoComplete?: string;
}

const customMask = (mask: string, getRawValue?: (text: string) => string): CustomMask => ({
  kind: 'custom',
  options: { mask, getRawValue },
});

const moneyMask = (currency: string): MoneyMask & KeyboardProps => ({
  kind: 'money',
  options: { precision: 2, unit: literalCurrencyToSymbol(currency), separator: locale.decimalSeparator },
  inputMode: 'decimal',
});

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

const masks: Readonly<Record<string, Mask & KeyboardProps>> = {
  creditCard: {
    ...customMask('**** **** **** ****', withoutBlanks),
    inputMode: 'numeric',
    autoComplete: 'cc-number',
  },
  expiryMonth: { ...customMask('99'), inputMode: 'numeric', autoComplete: 'cc-exp-month' },
  expiryYear: { ...customMask('9999'), inputMode: 'numeric', autoComplete: 'cc-exp-year' },
  expiryDate: { ...customMask('99/99'), inputMode: 'numeric', autoComplete: 'cc-exp' },
  cvc: { ...customMask('999'), inputMode: 'numeric', autoComplete: 'cc-csc' },
  phoneNumber: { ...customMask(`*${'9'.repeat(23)}`), inputMode: 'tel', autoComplete: 'tel' },
  // Unlike `maxLength`, a mask doesn't count the blank before a pasted code.
  ibanCode: { ...customMask('*****'), inputMode: 'text' },
  birthday: { ...customMask('9999-99-99'), inputMode: 'numeric', autoComplete: 'bday' },
};

/** Returns the mask for a name such as "cvc" or "currency.EUR". */
export function maskNamed(name: string): (Mask & KeyboardProps) | undefined {
  const [group, code] = (name === 'euro' ? 'currency.EUR' : name).split('.');
  return group === 'currency' && isCurrency(code) ? moneyMask(code) : masks[name];
}
