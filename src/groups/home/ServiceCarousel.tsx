import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import { Carousel } from '@/kit/lists/Carousel';
import { Skeleton } from '@/kit/page/Skeleton';
import { urlPath } from '@/lib/urls';
import { recordFunnelStep } from '@/services/funnel';
import type { SharingService } from '@/services/groups/catalogue';
import { serviceImage } from '@/services/groups/serviceImages';
import { AppLink } from '@/ui/buttons/AppLink';
import { Image } from '@/ui/pictures/Image';
import { Text } from '@/ui/text/Text';
import { FeedStore } from '../FeedStore';
import './ServiceCarousel.css';

const ServiceCard = observer(({ tag, name, coverImage }: SharingService) => (
  <AppLink to={urlPath`/service-network/${tag}`} className="ServiceCard">
    <Image uri={serviceImage({ tag, coverImage })} className="ServiceCard--picture" />
    <span className="ServiceCard--name">{LanguageStore.get(runtimeKey(name)) || name}</span>
  </AppLink>
));

export const ServiceCarousel = observer(function ServiceCarousel() {
  const services = FeedStore._servicesForNetwork.filter(({ showServiceCard }) => showServiceCard);
  const isWaiting = FeedStore.status.services === 'PENDING';
  const isShown = services.length > 0;
  // Record the funnel step only once, not each time the user returns to the home page.
  const [isFirstVisit] = useState(() => !FeedStore.network.isSuccess);
  useEffect(() => {
    if (isShown && isFirstVisit) void recordFunnelStep('joiner_network_categories');
  }, [isShown, isFirstVisit]);
  if (!isShown && !isWaiting) return null;
  return (
    <section className="ServiceCarousel">
      <h2>
        <Text id="FullNetwork.categories" />
      </h2>
      <Carousel
        className="ServiceCarousel--row"
        name="services"
        arrows={{
          back: LanguageStore.get('FullNetwork.back'),
          forward: LanguageStore.get('FullNetwork.forward'),
        }}
        data={services}
        renderItem={({ item: service }) => <ServiceCard key={service.tag} {...service} />}
        renderEmpty={() => <Skeleton height={80} />}
      />
    </section>
  );
});
