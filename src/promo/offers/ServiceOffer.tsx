import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { FeedStore } from '@/groups/FeedStore';
import { lazyScreen } from '@/kit/lazyScreen';
import { useInView } from '@/kit/lists/useInView';
import { UserStore } from '@/stores/UserStore';

const FreeMonthsBanner = lazyScreen(() => import('./FreeMonthsBanner'));

/** Above the groups of a service: with few of them, who opens another one gets it for free. */
const ServiceOffer = observer(function ServiceOffer() {
  const { canStartServiceFreeMonths, serviceFreeMonths } = UserStore;
  const { currentService, serviceTag: tag } = FeedStore;
  const { id, name = '', canCreate } = currentService;
  const [isSeen, setSeen] = useState(false);
  const see = () => {
    setSeen(true);
    void UserStore.trackFreeMonths(id, tag, { promoBannerShowed: true });
  };
  // What came too late to show hasn't been seen.
  const place = useInView(isSeen ? undefined : see);
  return canStartServiceFreeMonths && canCreate ? (
    <div ref={place}>
      <FreeMonthsBanner
        component="ServiceNetwork"
        path={tag}
        redeemCount={serviceFreeMonths}
        service={name}
      />
    </div>
  ) : null;
});

export default ServiceOffer;
