import { dispatchPixel } from '@/services/pixel';
import { PostStore } from '../PostStore';

/** Opens the payment page and reports the click to analytics. */
export function goToPayment() {
  dispatchPixel('button-click-pay-group');
  PostStore.goToPayment();
}
