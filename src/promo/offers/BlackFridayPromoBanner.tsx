import type { MoneyLike } from '@/lib/Money';
import { Money } from '@/lib/Money';
import { Text } from '@/ui/text/Text';
import { OfferPanel } from './OfferPanel';

/** A discount from the sales, for the next share. */
const BlackFridayPromoBanner = ({ amount }: { amount: MoneyLike }) => (
  <OfferPanel
    color="red"
    text={
      <h2>
        <Text id="SignUpPromo.PromoBanner.title" inject={[Money.toString(amount)]} />
      </h2>
    }
  />
);

export default BlackFridayPromoBanner;
