import { observer } from 'mobx-react-lite';
import { PaymentField } from '@/kit/payment/PaymentField';
import type { PaymentFieldStyle } from '@/kit/payment/paymentProvider';
import { UserStore } from '@/stores/UserStore';
import type { TextElementProps } from './TextElement';

const names = { number: 'cardNumber', expiry: 'cardExpiry', cvc: 'cardCvc', iban: 'iban' } as const;

export interface PaymentInputProps
  extends Pick<TextElementProps, 'id' | 'style' | 'inline' | 'value' | 'disabled' | 'onFocus' | 'onBlur'> {
  field: keyof typeof names;
  /** Laid over the look of the field. */
  options?: { style?: PaymentFieldStyle };
}

const look = {
  base: {
    lineHeight: '40px',
    fontFamily: 'Poppins, sans-serif',
    fontWeight: '400',
    fontSize: '16px',
    color: '#323233',
    '::placeholder': { color: '#6d6f76' },
  },
  invalid: { color: '#d62950' },
};

/** A card or an IBAN. What is saved already stands in place of the example. */
export const PaymentInput = observer(function PaymentInput({
  field,
  options = {},
  style,
  inline,
  value,
  disabled,
  ...element
}: PaymentInputProps) {
  const { base, invalid } = options.style ?? {};
  const iban = {
    supportedCountries: ['SEPA'],
    placeholderCountry: UserStore.user.marketCountry?.toUpperCase(),
  };
  return (
    <PaymentField
      {...element}
      name={names[field]}
      className={style}
      style={inline}
      options={{
        style: { base: { ...look.base, ...base }, invalid: { ...look.invalid, ...invalid } },
        placeholder: value ? String(value) : undefined,
        disabled,
        ...(field === 'iban' && iban),
      }}
    />
  );
});
