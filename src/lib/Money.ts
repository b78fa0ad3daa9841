import { locale } from './locale';

export type BankNumber = 'iban' | 'sortCode' | 'routingNumber' | 'accountNumber';

interface CurrencyFacts {
  symbol: string;
  bankNumbers: readonly BankNumber[];
}

/** Everything the app needs to know about a currency. To support another one, add it here. */
const currencies = {
  EUR: { symbol: '€', bankNumbers: ['iban'] },
  GBP: { symbol: '£', bankNumbers: ['sortCode', 'accountNumber'] },
  USD: { symbol: '$', bankNumbers: ['routingNumber', 'accountNumber'] },
  MXN: { symbol: '$', bankNumbers: ['iban'] },
  DKK: { symbol: 'kr.', bankNumbers: ['iban'] },
  PLN: { symbol: 'zl', bankNumbers: ['iban'] },
  CZK: { symbol: 'Kč', bankNumbers: ['iban'] },
  HUF: { symbol: 'Ft', bankNumbers: ['iban'] },
  SEK: { symbol: 'kr', bankNumbers: ['iban'] },
} satisfies Record<string, CurrencyFacts>;

export type Currency = keyof typeof currencies;

export interface MoneyLike {
  readonly value: number;
  readonly currency: Currency;
}

export const isCurrency = (code: unknown): code is Currency =>
  typeof code === 'string' && Object.hasOwn(currencies, code);

/** Falls back to euros when the service sends no currency or an unknown one. */
export const knownCurrency = (code: unknown): Currency => (isCurrency(code) ? code : 'EUR');

export const bankNumbersOf = (currency: Currency): readonly BankNumber[] => currencies[currency].bankNumbers;

export function isMoneyLike(record: unknown): record is MoneyLike {
  const { value, currency } = Object(record);
  return typeof value === 'number' && isCurrency(currency);
}

/** Currency symbol with a no-break space, to be put in front of a number. */
export const literalCurrencyToSymbol = (code: string): string =>
  isCurrency(code) ? `${currencies[code].symbol}\u00a0` : '';

/** Amount in whole cents. Use it to compare amounts: in floating point, 0.1 + 0.2 is more than 0.3. */
export const inCents = ({ value }: Pick<MoneyLike, 'value'>): number =>
  Math.round(Number(value.toFixed(2)) * 100);

/** Like `inCents`, but 0 for a missing amount, such as a fee or a balance. */
export const centsOrZero = (amount: Pick<MoneyLike, 'value'> | undefined): number =>
  amount ? inCents(amount) : 0;

type Operand = MoneyLike | number;

const amountOf = (operand: Operand): number => (isMoneyLike(operand) ? operand.value : (operand as number));

function throwUnsupported(value: unknown): never {
  throw new Error(`IllegalArgumentException: value ${value} not supported`);
}

/**
 * Immutable amount of money, rounded only for display. Results have the currency of the left operand, so
 * convert amounts to the same currency first.
 */
export class Money implements MoneyLike {
  constructor(
    readonly value: number,
    readonly currency: Currency,
  ) {
    if (!isCurrency(currency)) throwUnsupported(currency);
    if (typeof value !== 'number') throwUnsupported(value);
  }

  static of(value: number, currency: Currency): Money {
    return new Money(value, currency);
  }
  static from({ value, currency }: MoneyLike): Money {
    return new Money(value, currency);
  }
  static zero(currency: Currency): Money {
    return new Money(0, currency);
  }

  static add(left: MoneyLike, right: Operand): Money {
    return new Money(left.value + amountOf(right), left.currency);
  }
  static subtract(left: MoneyLike, right: Operand): Money {
    return new Money(left.value - amountOf(right), left.currency);
  }
  static multiply(left: MoneyLike, right: Operand): Money {
    return new Money(left.value * amountOf(right), left.currency);
  }
  static divide(left: MoneyLike, right: Operand): Money {
    return new Money(left.value / amountOf(right), left.currency);
  }

  static isPositive({ value }: MoneyLike): boolean {
    return value > 0;
  }
  static isPositiveOrZero({ value }: MoneyLike): boolean {
    return value >= 0;
  }
  static isNegative({ value }: MoneyLike): boolean {
    return value < 0;
  }
  static isNegativeOrZero({ value }: MoneyLike): boolean {
    return value <= 0;
  }

  /** Returns the last of several equal amounts. */
  static min(...amounts: [MoneyLike, ...MoneyLike[]]): Money {
    return Money.from(amounts.reduce((choice, next) => (choice.value < next.value ? choice : next)));
  }
  static max(...amounts: [MoneyLike, ...MoneyLike[]]): Money {
    return Money.from(amounts.reduce((choice, next) => (choice.value > next.value ? choice : next)));
  }

  /** Plain number in the notation of a language, such as "1,234.5". */
  static format({ value }: MoneyLike, language?: string): string {
    return value.toLocaleString(language);
  }

  /** Text for display, such as "€ 1234,50", with the decimal separator of the current language. */
  static toString(amount: { value: number; currency: string }, decimals?: number): string;
  static toString(amount?: { value: number; currency: string }, decimals = 2): string {
    // MobX calls `toString` of a class without arguments to tell its instances from plain objects.
    if (!amount) return Function.prototype.toString.call(Money);
    const { value, currency } = amount;
    return literalCurrencyToSymbol(currency) + value.toFixed(decimals).replace('.', locale.decimalSeparator);
  }

  add(right: Operand): Money {
    return Money.add(this, right);
  }
  subtract(right: Operand): Money {
    return Money.subtract(this, right);
  }
  multiply(right: Operand): Money {
    return Money.multiply(this, right);
  }
  divide(right: Operand): Money {
    return Money.divide(this, right);
  }
  isPositive(): boolean {
    return Money.isPositive(this);
  }
  isPositiveOrZero(): boolean {
    return Money.isPositiveOrZero(this);
  }
  isNegative(): boolean {
    return Money.isNegative(this);
  }
  isNegativeOrZero(): boolean {
    return Money.isNegativeOrZero(this);
  }
  format(language?: string): string {
    return Money.format(this, language);
  }
  toString(): string {
    return Money.toString(this);
  }
}
