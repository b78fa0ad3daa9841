import { useLayoutEffect, useRef } from 'react';
import { CalendarIcon } from '@/icons/CalendarIcon';
import { MomentStore } from '@/kit/MomentStore';
import type { ExperienceDetails } from '../ExperienceRecord';
import { useExperienceState } from '../ExperienceState';
import { DrawerTitle } from './DrawerTitle';
import { ExperienceDateCard } from './ExperienceDateCard';
import { useStepHistory } from './useStepHistory';

export function ExperienceDateStep({ details }: { details: ExperienceDetails }) {
  const { day } = useExperienceState();
  const { push } = useStepHistory();
  const end = day === null ? 0 : MomentStore.e(day).add(1, 'day').valueOf();
  const visibleDates =
    day === null ? details.dates : details.dates.filter((date) => date >= day && date <= end);
  // Scrolls to the next date. Past dates come before it.
  const nextIndex = visibleDates.findIndex((date) => date > Date.now());
  const row = useRef<HTMLUListElement>(null);
  useLayoutEffect(() => {
    row.current?.children[nextIndex]?.scrollIntoView({ block: 'nearest', inline: 'start' });
  }, [nextIndex]);
  return (
    <>
      <DrawerTitle title="Seleziona una data" />
      <ul ref={row} className="ExperienceDates">
        {visibleDates.map((date) => (
          <ExperienceDateCard key={date} date={date} details={details} />
        ))}
      </ul>
      <p className="ExperienceDates--calendar">
        <CalendarIcon fontSize="small" color="primary" />
        <span>
          Apri il{' '}
          <button type="button" className="ExperienceBooking--link" onClick={() => push('calendar')}>
            calendario
          </button>{' '}
          per vedere tutte le date
        </span>
      </p>
    </>
  );
}
