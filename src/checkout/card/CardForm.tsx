import { observer } from 'mobx-react-lite';
import { PaymentScope } from '@/kit/payment/PaymentScope';
import { Form, type FormEntry } from '@/ui/fields/Form';
import { CardStatus, CardStore } from '../CardStore';
import { StripeStore } from '../StripeStore';

const entries: FormEntry[] = [
  { form: 'input', entry: 'number', title: 'CardForm.cardNumberTitle', stripe: 'number' },
  { form: 'input', entry: 'expDate', title: 'CardForm.expDateTitle', stripe: 'expiry', half: true },
  { form: 'input', entry: 'cvc', title: 'CardForm.cvcTitle', stripe: 'cvc', half: true },
];

/** The payment provider's fields for a card. A saved card stands in them, and can't be changed there. */
export const CardForm = observer(function CardForm() {
  return (
    <PaymentScope onReady={StripeStore.mount}>
      <Form entries={entries} store={CardStore} disabled={CardStore.status === CardStatus.SUCCESS} />
    </PaymentScope>
  );
});
