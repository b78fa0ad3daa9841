import { observer } from 'mobx-react-lite';
import { FeedStore } from '@/groups/FeedStore';
import { lazyScreen } from '@/kit/lazyScreen';
import { UserStore } from '@/stores/UserStore';

const F4EBanner = lazyScreen(() => import('./F4EBanner'));

/** Above the groups of a service: with few of them, who opens another one gets it for free. */
const ServiceOffer = observer(function ServiceOffer({ tag }: { tag: string }) {
  const { isFreeForYouActivable, _f4uRedeemCount: count } = UserStore;
  const { name = '', canCreate } = FeedStore.serviceByTag(tag);
  return isFreeForYouActivable && canCreate && count ? (
    <F4EBanner
      component="ServiceNetwork"
      path={tag}
      redeemCount={count}
      inject={[name, count]}
      descriptionInject={[count]}
    />
  ) : null;
});

export default ServiceOffer;
