import { observer } from 'mobx-react-lite';
import { useSharePrice } from '@/kit/data/useSharePrice';
import { Skeleton } from '@/kit/page/Skeleton';
import { Money } from '@/lib/Money';
import type { PostDetails } from '@/services/groups/Group';
import { Button } from '@/ui/buttons/Button';
import { goToPayment } from '../button/goToPayment';
import { PostStore } from '../PostStore';
import { ExperienceAbout } from './ExperienceAbout';
import { ExperienceHeader } from './ExperienceHeader';
import { ShutExperience } from './ShutExperience';
import { WaitingNote } from './WaitingNote';

/** Shown while a payment is pending. The page updates itself when the payment has succeeded or failed. */
const PaymentPending = () => (
  <WaitingNote title="Pagamento in corso">
    Appena è confermato, il posto è tuo. Non pagare di nuovo.
  </WaitingNote>
);

const PaymentAction = observer(function PaymentAction() {
  const { promoTokens, isRenew } = PostStore;
  const price = useSharePrice(PostStore.post as PostDetails, promoTokens ?? [], isRenew);
  const isPriceKnown = promoTokens !== undefined && !price.isOpen;
  return (
    <>
      <p>
        <b>La tua richiesta è stata accettata!</b>
        <br />
        Paga <b>{isPriceKnown ? Money.toString(price.total) : <Skeleton width={56} />}</b> una volta sola e il
        posto è tuo.
      </p>
      <Button color="red" fullWidth onPress={goToPayment}>
        Vai al pagamento
      </Button>
    </>
  );
});

function renderAction() {
  if (PostStore.isBeingPaid) return <PaymentPending />;
  return PostStore.isShut ? <ShutExperience /> : <PaymentAction />;
}

export const ExperienceInsidePage = observer(function ExperienceInsidePage() {
  return (
    <ExperienceHeader action={renderAction()}>
      <ExperienceAbout />
    </ExperienceHeader>
  );
});
