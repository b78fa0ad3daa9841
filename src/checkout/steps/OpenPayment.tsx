import { PostStore } from '@/groups/PostStore';
import { address } from '@/lib/address';
import { NavigationStore } from '@/stores/NavigationStore';
import { Text } from '@/ui/text/Text';
import { CheckoutPage } from './CheckoutPage';

const goBack = () => NavigationStore.returnTo(address`/post/${PostStore.id}`);

/** Stands where a card is given, while a payment of the share is being processed: no other may start. */
export function OpenPayment() {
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
