import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import { InfiniteList } from '@/kit/lists/InfiniteList';
import { Skeleton } from '@/kit/page/Skeleton';
import { useIsWide } from '@/kit/useIsWide';
import { address } from '@/lib/address';
import type { SharingService } from '@/services/groups/catalogue';
import { AppLink } from '@/ui/buttons/AppLink';
import { Image } from '@/ui/pictures/Image';
import { Text } from '@/ui/text/Text';
import { FeedStore } from '../FeedStore';
import { CarouselArrows } from './CarouselArrows';
import './ServiceCarousel.css';

const ServiceCard = observer(({ tag, name, coverImage }: SharingService) => (
  <AppLink to={address`/service-network/${tag}`} className="ServiceCard">
    <Image uri={coverImage} className="ServiceCard--picture" />
    <span className="ServiceCard--name">{LanguageStore.get(runtimeKey(name)) || name}</span>
  </AppLink>
));

/** The services that people look for, each leading to its groups. */
export const ServiceCarousel = observer(function ServiceCarousel() {
  const [row, setRow] = useState<HTMLElement | null>(null);
  const isWide = useIsWide();
  const services = FeedStore._servicesForNetwork.filter(({ showServiceCard }) => showServiceCard);
  const isWaiting = FeedStore.status.services === 'PENDING';
  if (services.length === 0 && !isWaiting) return null;
  return (
    <section className="ServiceCarousel">
      <h2>
        <Text id="FullNetwork.categories" />
      </h2>
      <div className="ServiceCarousel--row">
        <InfiniteList
          horizontal
          name="services"
          rowsRef={setRow}
          data={services}
          renderItem={({ item: service }) => <ServiceCard key={service.tag} {...service} />}
          renderEmpty={() => <Skeleton height={80} />}
        />
        {isWide && row && <CarouselArrows row={row} />}
      </div>
    </section>
  );
});
