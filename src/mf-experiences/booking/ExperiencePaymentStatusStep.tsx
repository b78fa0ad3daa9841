import { FlatButton } from '@/kit/buttons/FlatButton';
import { DrawerTitle } from './DrawerTitle';
import { useStepHistory } from './useStepHistory';
import './ExperiencePaymentStatusStep.css';

/** Last step of every booking: explains that it was a test. */
export function ExperiencePaymentStatusStep() {
  const { reset } = useStepHistory();
  return (
    <>
      <DrawerTitle title="Pagamento non eseguito" />
      <div className="ExperiencePaymentStatus">
        <b>Servizio non disponibile</b>
        <p>
          Grazie per aver partecipato al test sui nuovi gruppi di esperienza! Abbiamo registrato il tuo
          interesse, ma NON abbiamo salvato i dati della tua carta e NON ti addebiteremo alcun costo.
        </p>
        <p>Resta connesso perché i nuovi gruppi di esperienza saranno presto disponibili!</p>
      </div>
      <FlatButton variant="contained" fullWidth onClick={reset}>
        Chiudi
      </FlatButton>
    </>
  );
}
