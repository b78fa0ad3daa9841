import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { FeedStore } from '@/groups/FeedStore';
import { lazyScreen } from '@/kit/lazyScreen';
import { UserStore } from '@/stores/UserStore';

const FreeMonthsBanner = lazyScreen(() => import('./FreeMonthsBanner'));

/** Shown above the groups of a service that has too few of them: users get free months for creating one. */
const ServiceOffer = observer(function ServiceOffer() {
  const { id, tag, name = '', canCreate } = FeedStore.currentService;
  useEffect(() => {
    if (id && tag) void UserStore.trackFreeMonths(id, tag, { promoBannerShowed: true });
  }, [id, tag]);
  return canCreate && tag ? (
    <FreeMonthsBanner
      component="ServiceNetwork"
      path={tag}
      redeemCount={UserStore.serviceFreeMonths}
      service={name}
    />
  ) : null;
});

export default ServiceOffer;
