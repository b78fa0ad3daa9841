import { observer } from 'mobx-react-lite';
import { FeedStore } from '@/groups/FeedStore';
import { lazyScreen } from '@/kit/lazyScreen';
import { UserStore } from '@/stores/UserStore';

const FreeMonthsBanner = lazyScreen(() => import('./FreeMonthsBanner'));

/** Above the groups of a service: with few of them, who opens another one gets it for free. */
const ServiceOffer = observer(function ServiceOffer({ tag }: { tag: string }) {
  const { canStartServiceFreeMonths, serviceFreeMonths: count } = UserStore;
  const { name = '', canCreate } = FeedStore.serviceByTag(tag);
  return canStartServiceFreeMonths && canCreate && count ? (
    <FreeMonthsBanner
      component="ServiceNetwork"
      path={tag}
      redeemCount={count}
      inject={[name, count]}
      descriptionInject={[count]}
    />
  ) : null;
});

export default ServiceOffer;
