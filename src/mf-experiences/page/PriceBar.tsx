import { FlatButton } from '@/kit/buttons/FlatButton';
import { useParameters } from '@/kit/hooks/useParameters';
import { Money, type MoneyLike } from '@/lib/Money';
import { useStepHistory } from '../booking/useStepHistory';

export function PriceBar({ price }: { price: MoneyLike }) {
  const { push } = useStepHistory();
  const { setParameters } = useParameters();
  return (
    <div className="PriceBar">
      <div>
        <b>A partire da {Money.toString(price)}</b> a persona
        <button
          type="button"
          className="ExperienceBooking--link"
          onClick={() => setParameters({ priceDetails: '1' })}
        >
          Vedi tutti i prezzi
        </button>
      </div>
      <FlatButton variant="contained" color="secondary" onClick={() => push('date')}>
        Mostra le date
      </FlatButton>
    </div>
  );
}
