import { observer } from 'mobx-react-lite';
import { PaymentScope } from '@/kit/payment/PaymentScope';
import { needsCaptcha } from '@/services/captcha';
import { UserStore } from '@/stores/UserStore';
import { Form, type FormEntry } from '@/ui/fields/Form';
import StoreCaptcha from '@/ui/fields/StoreCaptcha';
import { CardStore } from './CardStore';
import { StripeStore } from './StripeStore';

const entries: FormEntry[] = [
  { form: 'input', entry: 'number', title: 'CardForm.cardNumberTitle', stripe: 'number' },
  { form: 'input', entry: 'expDate', title: 'CardForm.expDateTitle', stripe: 'expiry', half: true },
  { form: 'input', entry: 'cvc', title: 'CardForm.cvcTitle', stripe: 'cvc', half: true },
];

/** Card fields, rendered by the payment provider, and the captcha if it's enabled. */
export const CardForm = observer(function CardForm() {
  return (
    <PaymentScope onReady={StripeStore.mount}>
      <Form entries={entries} store={CardStore} />
      {needsCaptcha('cardForm', UserStore.configurations) !== false && <StoreCaptcha inline />}
    </PaymentScope>
  );
});
