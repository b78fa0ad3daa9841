import { dispatchPixel } from '@/services/pixel';
import { PostStore } from '../PostStore';

/** From a group's own buttons. */
export function goToPayment() {
  dispatchPixel('button-click-pay-group');
  PostStore.goToPayment();
}
