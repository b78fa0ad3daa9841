import { observer } from 'mobx-react-lite';
import type { MoneyLike } from '@/lib/Money';
import { Money } from '@/lib/Money';
import { Text } from '@/ui/text/Text';
import { OfferPanel } from './OfferPanel';

interface BlackFridayPromoBannerProps {
  amount: MoneyLike;
  end?: number | undefined;
}

/** Sales discount for the user's next share. */
const BlackFridayPromoBanner = observer(function BlackFridayPromoBanner(props: BlackFridayPromoBannerProps) {
  const { amount, end } = props;
  return (
    <OfferPanel
      color="red"
      end={end}
      text={
        <h2>
          <Text id="SignUpPromo.PromoBanner.title" inject={[Money.toString(amount)]} />
        </h2>
      }
    />
  );
});

export default BlackFridayPromoBanner;
