import type { ReactNode } from 'react';
import { helperIdOf } from '@/kit/fields/OutlinedField';
import type { Currency } from '@/lib/Money';
import { FieldFrame } from '@/ui/fields/FieldFrame';
import { TextInput } from '@/ui/fields/TextInput';

const ID = 'payout-amount';

interface AmountFieldProps {
  currency: Currency;
  /** In currency units, not cents. Null while the field is empty. */
  value: number | null;
  onChange: (value: number | null) => void;
  /** Error message for an amount that can't be withdrawn. */
  refusal: ReactNode;
}

export const AmountField = ({ currency, value, onChange, refusal }: AmountFieldProps) => (
  <FieldFrame
    id={ID}
    title="PayoutPage.Form.amount"
    error={Boolean(refusal)}
    helperText={refusal && <span className="HelpText--error">{refusal}</span>}
  >
    <TextInput
      id={ID}
      mask={`currency.${currency}`}
      value={value}
      aria-invalid={Boolean(refusal) || undefined}
      aria-describedby={helperIdOf(ID)}
      onChange={(_event, raw) => onChange(raw as number | null)}
    />
  </FieldFrame>
);
