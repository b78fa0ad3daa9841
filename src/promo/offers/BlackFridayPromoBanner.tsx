import { observer } from 'mobx-react-lite';
import type { MoneyLike } from '@/lib/Money';
import { Money } from '@/lib/Money';
import { Text } from '@/ui/text/Text';
import { OfferPanel } from './OfferPanel';

/** A discount from the sales, for the next share. */
const BlackFridayPromoBanner = observer(function BlackFridayPromoBanner({ amount }: { amount: MoneyLike }) {
  return (
    <OfferPanel
      color="red"
      text={
        <h2>
          <Text id="SignUpPromo.PromoBanner.title" inject={[Money.toString(amount)]} />
        </h2>
      }
    />
  );
});

export default BlackFridayPromoBanner;
