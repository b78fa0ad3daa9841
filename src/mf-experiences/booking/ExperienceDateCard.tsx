import { ShareIcon } from '@/icons/ShareIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { MomentStore } from '@/kit/MomentStore';
import { Money } from '@/lib/Money';
import type { ExperienceDetails } from '../ExperienceRecord';
import { useExperienceState } from '../ExperienceState';
import { capitalizeWords } from './capitalizeWords';
import { useBooking } from './useBooking';
import { useStepHistory } from './useStepHistory';
import './ExperienceDateCard.css';

export function ExperienceDateCard({ date, details }: { date: number; details: ExperienceDetails }) {
  const { change } = useExperienceState();
  const { chooseDate } = useBooking(details);
  const { push } = useStepHistory();
  const day = capitalizeWords(MomentStore.e(date).format('ddd DD MMM'));
  const choose = () => {
    chooseDate(date);
    push('slot');
  };
  return (
    <li className="ExperienceDateCard">
      <h3>{day}</h3>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: the button in it does the same */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: the button in it does the same */}
      <div className="ExperienceDateCard--times" onClick={choose}>
        <p>
          Inizia alle <b>{MomentStore.e(date).format('HH:mm')}</b>
          <br />
          Finisce alle <b>{MomentStore.e(date + details.duration).format('HH:mm')}</b>
        </p>
        <FlatButton size="small" variant="contained" aria-label={`Seleziona ${day}`}>
          Seleziona
        </FlatButton>
      </div>
      <p className="ExperienceDateCard--price">
        <span>
          <b>{Money.toString(details.price)}</b> a persona
        </span>
        <MvIconButton
          size="small"
          color="primary"
          aria-label={`Condividi ${day}`}
          onClick={() => change({ sharedDate: date, isSharing: true })}
        >
          <ShareIcon fontSize="small" />
        </MvIconButton>
      </p>
    </li>
  );
}
