import { hasPlace } from '@/kit/page/places';
import { address } from '@/lib/address';
import { NavigationStore } from '@/stores/NavigationStore';
import { PostStore } from '../PostStore';

const refundPlace = () => address`/post/${PostStore.id}/refund`;

/** The request names the payment. Whoever is on the way out has paid as well. */
export function canAskRefund(): boolean {
  const { canRefund, walletActivityId } = PostStore.postDetails;
  return (
    PostStore.isUserJoinedOrSuspended && Boolean(canRefund && walletActivityId) && hasPlace(refundPlace())
  );
}

/** Goes to where the user's last payment of the open group can be asked back. */
export function askRefund() {
  const { id, post, postDetails } = PostStore;
  NavigationStore.stack(refundPlace(), {
    walletActivityId: postDetails.walletActivityId,
    moneyInId: 'refunds',
    postId: id,
    postTitle: post.postTitle,
    redirectPage: address`/post/${id}`,
  });
}
