import { observer } from 'mobx-react-lite';
import { useSharePrice } from '@/kit/data/useSharePrice';
import { priceInItalian } from '@/kit/inItalian';
import type { PostDetails } from '@/services/groups/Group';
import { Button } from '@/ui/buttons/Button';
import { goToPayment } from '../button/goToPayment';
import { PostStore } from '../PostStore';
import { ExperienceAbout } from './ExperienceAbout';
import { ExperienceHeader } from './ExperienceHeader';
import { ShutExperience } from './ShutExperience';

/** For who was accepted: the place is taken by paying. */
export const ExperienceInsidePage = observer(function ExperienceInsidePage() {
  const { promoTokens, isRenew, isShut } = PostStore;
  const price = useSharePrice(PostStore.post as PostDetails, promoTokens ?? [], isRenew);
  const isKnown = promoTokens !== undefined && !price.isOpen;
  const payment = (
    <>
      <p>
        <b>La tua richiesta è stata accettata!</b>
        <br />
        Paga una volta sola e il posto è tuo.
      </p>
      <Button color="red" fullWidth onPress={goToPayment}>
        Vai al pagamento{isKnown && ` · ${priceInItalian(price.total)}`}
      </Button>
    </>
  );
  return (
    <ExperienceHeader action={isShut ? <ShutExperience /> : payment}>
      <ExperienceAbout />
    </ExperienceHeader>
  );
});
