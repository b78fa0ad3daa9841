import { useCountdown } from '@/kit/countdown';

/** Until when the first experiences had their price, where the device is. */
const TARGET = new Date(2021, 3, 28, 10).getTime();

function Countdown({ end }: { end: number }) {
  const left = useCountdown(end).join(':');
  return left === '00:00:00' ? null : <span className="MvExperienceCard--countdown">{left}</span>;
}

/** How long a price still holds. Afterwards there is nothing to say. */
export const ExperienceCountdown = ({ end = TARGET }: { end?: number }) =>
  end > Date.now() && <Countdown end={end} />;
