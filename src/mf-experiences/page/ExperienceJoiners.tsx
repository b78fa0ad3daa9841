import { PeopleIcon } from '@/icons/PeopleIcon';
import { LazyAvatar } from '@/kit/people/LazyAvatar';
import { useStepHistory } from '../booking/useStepHistory';
import type { ExperienceDetails } from '../ExperienceRecord';
import { IconRow } from './IconRow';

const PLACES = 5;

export function ExperienceJoiners({ joiners }: Pick<ExperienceDetails, 'joiners'>) {
  const { push } = useStepHistory();
  return (
    <section>
      <IconRow icon={<PeopleIcon />}>Partecipanti: {joiners.length}</IconRow>
      <div className="ExperienceJoiners">
        {Array.from({ length: PLACES }, (_, index) => {
          const joiner = joiners[index];
          return joiner ? (
            <LazyAvatar key={joiner.name} src={joiner.image} alt={joiner.name} />
          ) : (
            // biome-ignore lint/suspicious/noArrayIndexKey: free places are all alike
            <button key={index} type="button" aria-label="Partecipa anche tu" onClick={() => push('date')}>
              +
            </button>
          );
        })}
      </div>
    </section>
  );
}
