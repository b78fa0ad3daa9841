import { CalendarIcon } from '@/icons/CalendarIcon';
import { PlaceIcon } from '@/icons/PlaceIcon';
import { MomentStore } from '@/kit/MomentStore';
import { Money } from '@/lib/Money';
import type { ExperienceDetails } from '../ExperienceRecord';
import { IconRow } from './IconRow';

export function ExperienceInfo({ details }: { details: ExperienceDetails }) {
  const { title, location, dates, price, freeAvailability } = details;
  const nextDate = dates.find((date) => date > Date.now()) ?? dates[0];
  return (
    <section>
      <h1>{title}</h1>
      <IconRow icon={<PlaceIcon />}>
        Zona: <b>{location}</b>
      </IconRow>
      {nextDate && (
        <IconRow icon={<CalendarIcon />}>
          Prossima data: <b>{MomentStore.e(nextDate).format('DD MMM YYYY [alle] HH:mm')}</b>
        </IconRow>
      )}
      <div className="ExperienceInfo--figures">
        <p>
          A persona <b>{Money.toString(price)}</b>
        </p>
        <p>
          Posti liberi <b>{freeAvailability}</b>
        </p>
      </div>
    </section>
  );
}
