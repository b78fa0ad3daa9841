import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { CardStatus, CardStore } from '@/card/CardStore';
import { PostStore } from '@/groups/PostStore';
import { urlPath } from '@/lib/urls';
import { loadWithRetry } from '@/services/onServiceBack';
import { dispatchPixel } from '@/services/pixel';
import { tagEvent } from '@/services/tagEvent';
import { NavigationStore } from '@/stores/NavigationStore';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';
import { useStepGuard } from '../steps/useStepGuard';
import { SuccessPage } from './SuccessPage';

interface PostCheckoutSuccessProps {
  id: string;
  /** The user has just added a card to an earlier request. */
  isCardNew?: boolean;
}

const RequestSent = observer(function RequestSent({
  isCardNew,
}: Pick<PostCheckoutSuccessProps, 'isCardNew'>) {
  // Invited users are accepted immediately, and the owner may also accept while this page is open.
  const { isUserAccepted } = PostStore;
  // Not asked for while it is unknown whether one is saved.
  const asksForCard = !(isUserAccepted || isCardNew) && CardStore.status === CardStatus.SUCCESS_EMPTY;
  const leadsToPayment = isUserAccepted || asksForCard;
  const radix = `PostCheckoutSuccess.FastCheckout.${asksForCard ? 'No' : 'Yes'}` as const;
  useEffect(() => loadWithRetry(CardStore.load), []);
  useEffect(() => tagEvent(isCardNew ? 'Joiner' : 'Join Request'), [isCardNew]);

  const goBack = () => NavigationStore.returnTo(urlPath`/post/${PostStore.id}`);
  const proceed = () => {
    dispatchPixel(
      isCardNew ? 'click-app-post-payment-continue-button' : 'click-app-post-checkout-goto-payment-button',
    );
    if (leadsToPayment) PostStore.goToPayment();
    else goBack();
  };

  const steps = {
    request: !isUserAccepted && <Text id="PostCheckoutSuccess.listOne" />,
    answer: !isUserAccepted && <Text id="PostCheckoutSuccess.listTwo" />,
    payment: <Text id="PostCheckoutSuccess.listThree" inject={[PostStore.post.title ?? '']} />,
  };
  return (
    <SuccessPage
      title={`${radix}.title`}
      description={`${radix}.description`}
      steps={asksForCard ? undefined : steps}
      button={isUserAccepted ? 'PostCheckoutSuccess.goToPayment' : `${radix}.button`}
      onPress={proceed}
      below={
        <>
          {leadsToPayment && <TextButton id="PostCheckoutSuccess.FastCheckout.Yes.button" onPress={goBack} />}
          <div className="SuccessPage--tips">
            <b>
              <Text id="PostCheckoutSuccess.tips" />
            </b>
            <p>
              <Text id="PostCheckoutSuccess.tipOne" /> <Text id="PostCheckoutSuccess.tipTwo" />
            </p>
          </div>
        </>
      }
    >
      {asksForCard && <Text id="PostCheckoutSuccess.checkoutFinished" />}
    </SuccessPage>
  );
});

/**
 * Confirms that the request to join was sent. Only shown once: later visits, and users whose request is
 * declined, are redirected to the group.
 */
const PostCheckoutSuccess = observer(function PostCheckoutSuccess({
  id,
  isCardNew,
}: PostCheckoutSuccessProps) {
  const { step, isUserPending, isUserAccepted } = PostStore;
  const isOpen = step === 'SUCCESS' && (isUserPending || isUserAccepted);
  return useStepGuard(id, isOpen) && <RequestSent isCardNew={isCardNew} />;
});

export default PostCheckoutSuccess;
