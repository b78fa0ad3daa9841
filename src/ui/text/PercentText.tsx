import { Text, type TextProps } from './Text';

type Percentage = string | number | readonly (string | number)[];

interface PercentTextProps extends Omit<TextProps, 'value' | 'inject'> {
  value?: Percentage;
  inject?: Percentage;
}

function formatPercentage(percentage: Percentage = ''): string {
  const amount = (String(percentage) || '0').replace('%', '');
  return Number.parseInt(amount, 10) > 100 ? '100%' : `${amount}%`;
}

export function PercentText({ value, inject, ...text }: PercentTextProps) {
  return <Text {...text} value={formatPercentage(value)} inject={[formatPercentage(inject)]} />;
}
