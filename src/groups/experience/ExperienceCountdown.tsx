import { useCountdown } from '@/kit/countdown';

/** End of the introductory price, in the time zone of the device. */
const DEFAULT_END = new Date(2021, 3, 28, 10).getTime();

function Countdown({ end }: { end: number }) {
  const remainingTime = useCountdown(end).join(':');
  return remainingTime === '00:00:00' ? null : (
    <span className="MvExperienceCard--countdown">{remainingTime}</span>
  );
}

export const ExperienceCountdown = ({ end = DEFAULT_END }: { end?: number }) =>
  end > Date.now() && <Countdown end={end} />;
