import { observer } from 'mobx-react-lite';
import { CardStore } from '@/card/CardStore';
import { LogoIcon } from '@/icons/LogoIcon';
import { CardBrand } from '@/kit/payment/CardBrand';
import { PaymentOptionCard } from '@/kit/payment/PaymentOptionCard';
import { Text } from '@/ui/text/Text';

/** Picture of the saved card, or of a blank one while the user enters a new card. */
export const CardPreview = observer(function CardPreview() {
  const { brand, number, expDate } = CardStore;
  return (
    <PaymentOptionCard
      text={<LogoIcon className="PaymentOptionCard--logo" />}
      icon={brand && <CardBrand brand={brand} />}
      description={{
        text: <Text id="CardForm.cardNumberTitle" />,
        body: <Text value={number || '•••• •••• •••• ••••'} mask="creditCard" />,
      }}
      subDescription={expDate || 'MM / YY'}
    />
  );
});
