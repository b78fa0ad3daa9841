import { observer } from 'mobx-react-lite';
import { LogoIcon } from '@/icons/LogoIcon';
import { CardBrand } from '@/kit/payment/CardBrand';
import { Text } from '@/ui/text/Text';
import { CardStore } from '../CardStore';
import './CardPreview.css';

/** The saved card as a picture; a blank one while another is typed in. */
export const CardPreview = observer(function CardPreview() {
  const { brand, number, expDate } = CardStore;
  return (
    <div className="CardPreview">
      <div className="CardPreview--row">
        <LogoIcon className="CardPreview--logo" />
        {brand && <CardBrand brand={brand} />}
      </div>
      <div className="CardPreview--row">
        <Text id="Card.number" inject={[number || '•••• •••• •••• ••••']} mask="creditCard" />
        <span>{expDate || 'MM / YY'}</span>
      </div>
    </div>
  );
});
