import { useState } from 'react';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { MvCard } from '@/kit/payment/MvCard';
import { Money } from '@/lib/Money';
import type { ExperienceDetails } from '../ExperienceRecord';
import { DrawerTitle } from './DrawerTitle';
import { useBooking } from './useBooking';
import { useStepHistory } from './useStepHistory';

/** Shows a card form as for a real payment. The card is neither saved nor charged. */
export function ExperiencePaymentStep({ details }: { details: ExperienceDetails }) {
  const { setError } = useMicroFrontend();
  const { total } = useBooking(details);
  const { push } = useStepHistory();
  const [hasCard, setHasCard] = useState(false);
  return (
    <>
      <DrawerTitle title="Conferma prenotazione" />
      <MvCard noSave onError={setError} onSelect={(means) => setHasCard(means !== '')} />
      <p className="ExperienceBooking--note">
        I dati sono criptati e la transazione è gestita da <b>Stripe.</b>
      </p>
      <FlatButton
        variant="contained"
        color="secondary"
        fullWidth
        disabled={!hasCard}
        onClick={() => push('paymentStatus')}
      >
        Paga {Money.toString(total)}
      </FlatButton>
    </>
  );
}
