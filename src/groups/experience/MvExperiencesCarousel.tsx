import useSWR from 'swr';
import { fetchNetwork } from '@/services/legacyFetch';
import { type ExperienceHit, ExperienceRow } from './ExperienceRow';

const fetchAll = async (path: string) => (await fetchNetwork(path)) as ExperienceHit[];

/** The experiences that can be joined. */
export default function MvExperiencesCarousel() {
  const { data } = useSWR('/experiences/all', fetchAll, {
    suspense: true,
    dedupingInterval: 3000,
    revalidateOnFocus: false,
    revalidateOnReconnect: false,
  });
  return <ExperienceRow hits={data} />;
}
