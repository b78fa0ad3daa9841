import { observer } from 'mobx-react-lite';
import CrossSellingBanner from './CrossSellingBanner';
import { isForOpenGroup } from './secondGroup';

/** Shown above the checkout if the offer of a second group reduces the price. */
const CheckoutOffer = observer(function CheckoutOffer() {
  return <CrossSellingBanner visible={isForOpenGroup()} />;
});

export default CheckoutOffer;
