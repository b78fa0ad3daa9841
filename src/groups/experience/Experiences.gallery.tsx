import { longName } from '@/ui/gallery/hardSamples';
import { Sample } from '@/ui/gallery/Sample';
import { ExperienceCountdown } from './ExperienceCountdown';
import { type ExperienceHit, ExperienceRow } from './ExperienceRow';
import { MvExperienceCard } from './MvExperienceCard';

const hit = (
  sharingPostId: number,
  picture: string,
  overrides: Partial<ExperienceHit> = {},
): ExperienceHit => ({
  sharingPostId,
  postTitle: 'Pasta fresca in diretta',
  imagePath: `/_sandbox/outside/images/experiences/${picture}.svg`,
  monthlyPrice: { value: 24, currency: 'EUR' },
  lessonsNumber: 4,
  freeAvailability: 2,
  ...overrides,
});

const hits = [
  hit(1, 'cooking-1'),
  hit(2, 'film-2', { postTitle: 'Cineforum', freeAvailability: 0 }),
  hit(3, 'guitar-3', { postTitle: longName.repeat(4) }),
];

export default function Experiences() {
  return (
    <>
      <Sample name="the row">
        <ExperienceRow hits={hits} />
      </Sample>
      <Sample name="a card without a price">
        <MvExperienceCard title="Cineforum" image={hits[1]?.imagePath} onClick={() => undefined} />
      </Sample>
      <Sample name="how long a price holds">
        <div style={{ position: 'relative', width: '100%', height: 48 }}>
          <ExperienceCountdown end={Date.now() + 30 * 60 * 60 * 1000} />
        </div>
      </Sample>
    </>
  );
}
