import useSWR from 'swr';
import { legacyFetch } from '@/services/legacyFetch';
import { type ExperienceHit, ExperienceRow } from './ExperienceRow';

const fetchExperiences = async (path: string) => (await legacyFetch.network(path)) as ExperienceHit[];

export default function MvExperiencesCarousel() {
  const { data } = useSWR('/experiences/all', fetchExperiences, {
    suspense: true,
    dedupingInterval: 3000,
    revalidateOnFocus: false,
    revalidateOnReconnect: false,
  });
  return <ExperienceRow hits={data} />;
}
