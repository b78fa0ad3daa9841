import { ClockIcon } from '@/icons/ClockIcon';
import { GlobeIcon } from '@/icons/GlobeIcon';
import { PlaceIcon } from '@/icons/PlaceIcon';
import type { ExperienceDetails } from '../ExperienceRecord';
import { IconRow } from './IconRow';
import { MarkdownDescription } from './MarkdownDescription';

const MINUTE_MS = 60_000;
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "02:30". Only for durations of less than a day. */
function formatDuration(duration: number): string {
  const minutes = Math.floor(duration / MINUTE_MS);
  return `${twoDigits(Math.floor(minutes / 60) % 24)}:${twoDigits(minutes % 60)}`;
}

interface ExperienceProgramProps {
  details: ExperienceDetails;
  description: string;
}

export const ExperienceProgram = ({ details, description }: ExperienceProgramProps) => (
  <section>
    <h2>Programma</h2>
    <IconRow icon={<ClockIcon />}>
      Durata: <b>{formatDuration(details.duration)}</b>
    </IconRow>
    <IconRow icon={<PlaceIcon />}>
      Dove: <b>{details.location}</b>
    </IconRow>
    <IconRow icon={<GlobeIcon />}>
      Lingua: <b>{details.language}</b>
    </IconRow>
    <MarkdownDescription description={description} />
  </section>
);
