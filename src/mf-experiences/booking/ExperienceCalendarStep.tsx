import { Calendar } from '@/kit/fields/Calendar';
import { MomentStore } from '@/kit/MomentStore';
import type { ExperienceDetails } from '../ExperienceRecord';
import { useExperienceState } from '../ExperienceState';
import { DrawerTitle } from './DrawerTitle';
import { useStepHistory } from './useStepHistory';
import './ExperienceCalendarStep.css';

const calendarLabels = { previousMonth: 'Mese precedente', nextMonth: 'Mese successivo' };

export function ExperienceCalendarStep({ details }: { details: ExperienceDetails }) {
  const { change } = useExperienceState();
  const { push } = useStepHistory();
  const days = details.dates
    .filter((date) => date >= Date.now())
    .map((date) => MomentStore.e(date).startOf('day'));
  const today = MomentStore.e();
  return (
    <>
      <DrawerTitle title="Calendario attività" />
      <p className="ExperienceBooking--note">Scegli un giorno per verificare la disponibilità.</p>
      <div className="ExperienceCalendar">
        <Calendar
          start={days[0] ?? today}
          min={days[0] ?? today}
          max={days.at(-1) ?? today}
          isOffered={(day) => days.some((one) => one.isSame(day, 'day'))}
          names={calendarLabels}
          onChoose={(day) => {
            change({ day: day.startOf('day').valueOf() });
            push('date');
          }}
        />
      </div>
    </>
  );
}
