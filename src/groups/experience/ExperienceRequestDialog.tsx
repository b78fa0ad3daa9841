import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { CheckoutStore } from '@/checkout/CheckoutStore';
import type { SharePrice } from '@/kit/data/useSharePrice';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { Money } from '@/lib/Money';
import type { PostDetails } from '@/services/groups/Group';
import { Button } from '@/ui/buttons/Button';
import { PostStore } from '../PostStore';

interface ExperienceRequestDialogProps {
  open: boolean;
  onClose: () => void;
  price: SharePrice;
}

const Line = ({ name, children }: { name: string; children: ReactNode }) => (
  <div>
    <dt>{name}</dt>
    <dd>{children}</dd>
  </div>
);

/** Confirmation of a request to join, with all costs. Nothing is paid yet. */
export const ExperienceRequestDialog = observer(function ExperienceRequestDialog({
  open,
  onClose,
  price,
}: ExperienceRequestDialogProps) {
  const { priceNoFee, fee } = PostStore.post as PostDetails;
  const formattedFee = Money.toString(fee);
  return (
    <ResponsiveDialog open={open} onClose={onClose} lang="it" aria-label="Vuoi partecipare?">
      <h2>Vuoi partecipare?</h2>
      <p>
        Inviamo la tua richiesta a {PostStore.adminDetails.name}. Paghi una volta sola, e solo se vieni
        accettato.
      </p>
      <dl className="ExperiencePage--lines">
        <Line name="Esperienza">{Money.toString(priceNoFee)}</Line>
        <Line name="Costi di servizio">{price.isFeeWaived ? <s>{formattedFee}</s> : formattedFee}</Line>
        {price.discounts.map(({ token, amount: discount }) => (
          <Line key={token.discountOn} name="Promozione">
            − {Money.toString(discount)}
          </Line>
        ))}
        <Line name="Totale">{Money.toString(price.total)}</Line>
      </dl>
      <Button color="red" fullWidth busy={CheckoutStore.isBusy} onPress={CheckoutStore.joinExperience}>
        Invia la richiesta
      </Button>
    </ResponsiveDialog>
  );
});
