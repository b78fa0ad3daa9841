import { observable } from 'mobx';
import { afterEach, describe, expect, it } from 'vitest';
import { locale } from './locale';
import { type Currency, inCents, isMoneyLike, literalCurrencyToSymbol, Money } from './Money';

const euros = (value: number) => Money.of(value, 'EUR');

describe('Money', () => {
  afterEach(() => locale.use(undefined));

  it.each<[string, number, Currency, string, number?]>([
    ['it', 1234.5, 'EUR', '€ 1234,50'],
    ['en', 1234.5, 'EUR', '€ 1234.50'],
    ['es', -1.5, 'EUR', '€ -1,50'],
    ['en', 7, 'DKK', 'kr. 7.00'],
    ['en', 7, 'MXN', '$ 7.00'],
    // Rounds half away from zero. 1.005 is rounded down, because its binary value is slightly smaller.
    ['en', 0.125, 'EUR', '€ 0.13'],
    ['en', 1.005, 'EUR', '€ 1.00'],
    ['en', -2.5, 'EUR', '€ -3', 0],
    ['it', -0.001, 'EUR', '€ -0,00'],
  ])('formats in "%s": %d %s as "%s"', (language, value, currency, text, decimals) => {
    locale.use(language);
    expect(Money.toString({ value, currency }, decimals)).toBe(text.replace(' ', '\u00a0'));
  });

  it('formats an unknown currency without symbol, but rejects it in calculations', () => {
    const amount = { value: 5, currency: 'XYZ' as Currency };
    expect(Money.toString(amount)).toBe('5.00');
    expect(literalCurrencyToSymbol('toString')).toBe('');
    expect(() => Money.add(amount, 1)).toThrow('IllegalArgumentException: value XYZ not supported');
    expect(() => Money.of('1' as never, 'eur' as Currency)).toThrow('value eur not supported');
    expect(() => euros('1' as never)).toThrow('value 1 not supported');
  });

  it('keeps the currency of the left operand and changes neither operand', () => {
    const price = euros(10);
    expect(price.add(Money.of(5, 'GBP'))).toEqual(euros(15));
    expect(price.subtract(2.5).multiply(2)).toEqual(euros(15));
    expect(price.divide(0).value).toBe(Number.POSITIVE_INFINITY);
    expect(JSON.stringify(price)).toBe('{"value":10,"currency":"EUR"}');
  });

  it('returns the last of several equal amounts', () => {
    expect(Money.min(euros(3), Money.of(3, 'GBP'), euros(4))).toEqual(Money.of(3, 'GBP'));
    expect(Money.max(euros(0), Money.zero('USD'))).toEqual(Money.zero('USD'));
    expect(() => (Money.min as () => Money)()).toThrow();
  });

  it('compares in whole cents', () => {
    const sum = euros(0.1).add(0.2);
    expect(sum.value).not.toBe(0.3);
    expect(inCents(sum)).toBe(inCents(euros(0.3)));
    expect(inCents(euros(1234.56))).toBe(123456);
    expect(inCents(euros(-8.7))).toBe(-870);
  });

  it.each([
    undefined,
    null,
    5,
    'EUR',
    { value: '5', currency: 'EUR' },
    { value: 5, currency: 'eur' },
    { value: 5 },
  ])('does not accept %j as an amount', (record) => expect(isMoneyLike(record)).toBe(false));
});

it('can be observed in a MobX store', () => {
  expect(String(observable({ fee: Money.zero('EUR') }).fee)).toBe('€\u00a00.00');
});
