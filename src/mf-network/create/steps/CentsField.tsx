import { selectOnPress } from '@/kit/fields/selectOnPress';
import { type Currency, Money } from '@/lib/Money';
import './CentsField.css';

interface CentsFieldProps {
  'aria-label': string;
  currency: Currency;
  /** In cents. */
  value: number;
  onChange: (cents: number) => void;
}

/** Maximum amount, in cents. */
const MAX_CENTS = 1_000_000;

/** Amount input that fills up from the cents: typing 1, 2, 5, 0 results in 12.50. */
export const CentsField = ({ currency, value, onChange, ...label }: CentsFieldProps) => (
  <label className="CentsField">
    <output>{Money.of(value / 100, currency).toString()}</output>
    <input
      {...label}
      type="text"
      inputMode="numeric"
      autoComplete="off"
      value={value || ''}
      {...selectOnPress}
      onChange={({ target }) => {
        const cents = Number(target.value);
        if (/^\d*$/.test(target.value) && cents <= MAX_CENTS) onChange(cents);
      }}
    />
  </label>
);
