import { PostStore } from '@/groups/PostStore';
import { urlPath } from '@/lib/urls';
import { NavigationStore } from '@/stores/NavigationStore';
import { Text } from '@/ui/text/Text';
import { CheckoutPage } from './CheckoutPage';

const goBack = () => NavigationStore.returnTo(urlPath`/post/${PostStore.id}`);

/** Replaces the payment step while a payment of the share is pending, so that the user can't pay twice. */
export function PendingPayment() {
  return (
    <CheckoutPage
      step="PAYMENT"
      title="PostPayment.submitted.title"
      button={{ title: 'PostPayment.submitted.button', onPress: goBack }}
    >
      <p>
        <Text id="PostPayment.submitted.description" />
      </p>
    </CheckoutPage>
  );
}
