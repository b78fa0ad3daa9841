import { dispatchPixel } from '@/services/pixel';
import { PostStore } from '../PostStore';

/** Also reports the press to analytics. */
export function goToPayment() {
  dispatchPixel('button-click-pay-group');
  PostStore.goToPayment();
}
