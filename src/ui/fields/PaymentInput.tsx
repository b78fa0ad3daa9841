import { observer } from 'mobx-react-lite';
import { classNames } from '@/kit/classNames';
import { PaymentField } from '@/kit/payment/PaymentField';
import { paymentFieldStyles } from '@/kit/payment/paymentFieldStyles';
import type { PaymentFieldOptions } from '@/kit/payment/paymentProvider';
import { UserStore } from '@/stores/UserStore';
import type { TextElementProps } from './TextElement';

const fieldNames = { number: 'cardNumber', expiry: 'cardExpiry', cvc: 'cardCvc', iban: 'iban' } as const;

export interface PaymentInputProps
  extends Pick<TextElementProps, 'id' | 'className' | 'style' | 'value' | 'disabled' | 'onFocus' | 'onBlur'> {
  field: keyof typeof fieldNames;
  options?: Pick<PaymentFieldOptions, 'style'>;
}

/** Card or IBAN field of the payment provider. A saved value is shown as the placeholder. */
export const PaymentInput = observer(function PaymentInput({
  field,
  options = {},
  className,
  value,
  disabled,
  ...element
}: PaymentInputProps) {
  const { base, invalid } = paymentFieldStyles();
  const ibanOptions = {
    supportedCountries: ['SEPA'],
    placeholderCountry: UserStore.user.marketCountry?.toUpperCase(),
  };
  return (
    <PaymentField
      {...element}
      name={fieldNames[field]}
      className={classNames('FieldValue', className)}
      options={{
        style: {
          base: { ...base, ...options.style?.base },
          invalid: { ...invalid, ...options.style?.invalid },
        },
        placeholder: value ? String(value) : undefined,
        disabled,
        ...(field === 'iban' && ibanOptions),
      }}
    />
  );
});
