import { FlatButton } from '@/kit/buttons/FlatButton';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { Money } from '@/lib/Money';
import type { ExperienceDetails } from '../ExperienceRecord';
import { DrawerTitle } from './DrawerTitle';
import { useBooking } from './useBooking';
import { useStepHistory } from './useStepHistory';
import '@/kit/fields/CheckMark.css';
import './ExperienceSlotStep.css';

export function ExperienceSlotStep({ details }: { details: ExperienceDetails }) {
  const { price, freeAvailability } = details;
  const { slots, isPrivate, total, chooseSlots, choosePrivate } = useBooking(details);
  const { push } = useStepHistory();
  return (
    <>
      <DrawerTitle title="Quanti parteciperanno?" />
      <p className="ExperienceBooking--note">
        Puoi aggiungere fino a {freeAvailability} {freeAvailability === 1 ? 'ospite' : 'ospiti'}.
      </p>
      <div className="ExperienceSlots--private">
        <label>
          <b>Prenota come Gruppo Privato</b>
          <input
            type="checkbox"
            role="switch"
            className="CheckMark"
            aria-checked={isPrivate}
            checked={isPrivate}
            onChange={({ target }) => choosePrivate(target.checked)}
          />
        </label>
        <small>
          Tu e il tuo gruppo sarete gli unici a partecipare all’attività. Le tariffe per i gruppi privati
          partono da {Money.toString(Money.multiply(price, freeAvailability))}.
        </small>
      </div>
      <div className="ExperienceSlots--count">
        <MvIconButton
          variant="outlined"
          color="primary"
          aria-label="Una persona in meno"
          disabled={isPrivate || slots <= 1}
          onClick={() => chooseSlots(slots - 1)}
        >
          −
        </MvIconButton>
        <output aria-label="Partecipanti">{slots}</output>
        <MvIconButton
          variant="outlined"
          color="primary"
          aria-label="Una persona in più"
          disabled={isPrivate || slots >= freeAvailability}
          onClick={() => chooseSlots(slots + 1)}
        >
          +
        </MvIconButton>
      </div>
      <p className="ExperienceSlots--total">
        Pagherai <b>{Money.toString(total)}</b>
      </p>
      <FlatButton variant="contained" color="secondary" fullWidth onClick={() => push('postInfo')}>
        Continua
      </FlatButton>
    </>
  );
}
