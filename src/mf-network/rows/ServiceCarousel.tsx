import { Suspense } from 'react';
import { CategoryIcon } from '@/icons/CategoryIcon';
import { useUserLikes } from '@/kit/data/userHooks';
import { Carousel } from '@/kit/lists/Carousel';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { urlPath } from '@/lib/urls';
import type { SharingService } from '@/services/groups/catalogue';
import { useServices } from '../data/catalogueHooks';
import { fetchLikes } from '../data/fetchLikes';
import { useServiceName } from '../useServiceName';
import { useTexts } from '../useTexts';
import { CategoryCard } from './CategoryCard';
import { ServiceCarouselSkeleton } from './ServiceCarouselSkeleton';
import './ServiceCarousel.css';

/** Sorts custom groups first, then the services that the user likes, the most recent like first. */
function sortServices(services: readonly SharingService[], likes: readonly string[]): SharingService[] {
  const weight = ({ tag }: SharingService) => (tag === 'custom' ? likes.length : likes.indexOf(tag));
  return [...services].sort((one, other) => weight(other) - weight(one));
}

interface ServiceCarouselProps {
  api?: string;
  /** For guests, who have no likes. */
  noServiceLikes?: boolean;
}

function Services({ api, noServiceLikes = false }: ServiceCarouselProps) {
  const { t } = useTexts();
  const nameOf = useServiceName();
  const services = useServices(api) ?? [];
  const likes = useUserLikes(!noServiceLikes, { fetcher: fetchLikes }) ?? [];
  const sortedServices = sortServices(
    services.filter(({ showServiceCard }) => showServiceCard),
    likes,
  );
  return (
    <Carousel
      className="ServiceTiles"
      name="services"
      arrows={{ back: t('carousel-back'), forward: t('carousel-forward') }}
      share={1 / 5}
      data={sortedServices}
      renderItem={({ item: service, index }) => (
        <CategoryCard
          key={service.tag}
          title={nameOf(service.name)}
          icon={<CategoryIcon variant={service.categories?.[0]} />}
          to={urlPath`/search/groups?tags=${service.tag}&direction=desc`}
          selected={index === 0}
        />
      )}
    />
  );
}

/** Row of services that link to their groups. Hidden if the request fails. */
export const ServiceCarousel = (props: ServiceCarouselProps) => (
  <ErrorBoundary>
    <Suspense fallback={<ServiceCarouselSkeleton />}>
      <Services {...props} />
    </Suspense>
  </ErrorBoundary>
);
