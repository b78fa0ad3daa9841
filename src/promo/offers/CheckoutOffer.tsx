import { observer } from 'mobx-react-lite';
import CrossSellingBanner from './CrossSellingBanner';
import { isOfferForOpenGroup } from './secondGroup';

/** Shown above the checkout if the offer of a second group reduces the price. */
const CheckoutOffer = observer(function CheckoutOffer() {
  return <CrossSellingBanner visible={isOfferForOpenGroup()} />;
});

export default CheckoutOffer;
