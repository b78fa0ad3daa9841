import { observer } from 'mobx-react-lite';
import type { ColorName } from '@/kit/theme';
import { Money } from '@/lib/Money';
import { Text, type TextProps } from './Text';

/** Amount as sent by the services. Unknown currencies are shown without a symbol. */
interface Amount {
  value: number | string;
  currency: string;
}

export interface PriceProps extends Omit<TextProps, 'value' | 'color'> {
  value: Amount;
  sign?: 'positive' | 'negative';
  /** Shows the sign before the amount. */
  symbol?: boolean;
  /** True for green or red, depending on the sign. */
  color?: ColorName | boolean;
}

/** Formatted amount: "€ 5.00", or "- € 5.00" with `symbol`. */
export const Price = observer(function Price({
  value: { value, currency },
  sign,
  symbol,
  color,
  id,
  ...text
}: PriceProps) {
  const amount = Number(value);
  const isPositive = sign ? sign === 'positive' : amount > 0;
  const isNegative = sign ? sign === 'negative' : amount < 0;
  const signColor = (isPositive && 'green') || (isNegative && 'red') || undefined;
  const prefix = (isPositive && '+\u00a0') || (isNegative && '-\u00a0') || '';
  // With the sign as a prefix, the amount itself is shown without one.
  const isPrefixed = symbol && prefix;
  const formattedAmount = Money.toString({ value: isPrefixed ? Math.abs(amount) : amount, currency });
  const priceText = isPrefixed ? prefix + formattedAmount : formattedAmount;

  return (
    <Text
      {...text}
      id={id}
      value={priceText}
      inject={id ? [priceText] : undefined}
      color={color === true ? signColor : color || undefined}
    />
  );
});
