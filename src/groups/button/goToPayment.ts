import { address } from '@/lib/address';
import { dispatchPixel } from '@/services/pixel';
import { NavigationStore } from '@/stores/NavigationStore';
import { PostStore } from '../PostStore';

/** Where a card is given, and a share is paid. */
export function goToPayment() {
  dispatchPixel('button-click-pay-group');
  PostStore.set('step', 'PAYMENT');
  NavigationStore.stack(address`/post/${PostStore.id}/payment`);
}
