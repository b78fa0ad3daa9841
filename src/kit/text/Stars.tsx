import { observer } from 'mobx-react-lite';
import type { CSSProperties } from 'react';
import { locale } from '@/lib/locale';
import './Stars.css';

interface StarsProps {
  /** From 0 to 5, rounded to tenths. */
  value: number;
  /** Height of a star, in px. */
  size?: number;
}

export const Stars = observer(function Stars({ value, size = 16 }: StarsProps) {
  const roundedValue = Math.round(Math.min(Math.max(value, 0), 5) * 10) / 10;
  const style = { '--star': `${size}px`, '--filled': `${roundedValue * 20}%` } as CSSProperties;
  const label = `${String(roundedValue).replace('.', locale.decimalSeparator)} / 5`;
  return <span role="img" aria-label={label} className="Stars" style={style} />;
});
