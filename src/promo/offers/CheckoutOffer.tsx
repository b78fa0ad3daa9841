import { observer } from 'mobx-react-lite';
import CrossSellingBanner from './CrossSellingBanner';
import { isForOpenGroup } from './secondGroup';

/** Above the steps to a payment that the offer lowers. */
const CheckoutOffer = observer(function CheckoutOffer() {
  return <CrossSellingBanner visible={isForOpenGroup()} />;
});

export default CheckoutOffer;
