import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { waitForTurn } from '@/device/turns';
import { PostStore } from '@/groups/PostStore';
import { lazyScreen } from '@/kit/lazyScreen';
import { UserStore } from '@/stores/UserStore';
import { PostAcceptedBanner } from './PostAcceptedBanner';
import { isForOpenGroup } from './secondGroup';

const FreeMonthsPostBanner = lazyScreen(() => import('./FreeMonthsPostBanner'));
const CrossSellingBanner = lazyScreen(() => import('./CrossSellingBanner'));

/** Who comes back from the chat isn't told again. */
const told = new WeakSet<typeof PostStore.group>();

const canPay = () => PostStore.isUserAccepted && !PostStore.isFull && !PostStore.isClosed;

/** Paying this very share earns the user a second group at a small price. */
const isToTell = () =>
  !told.has(PostStore.group) &&
  canPay() &&
  UserStore.isCrossSellingPending &&
  UserStore.user.crossSelling?.sharingPostId === PostStore.post.id;

const secondGroupPrompt = {
  isDue: isToTell,
  prepare: () => import('./openTryOtherServicesModal'),
  open({ openTryOtherServicesModal }: typeof import('./openTryOtherServicesModal')) {
    told.add(PostStore.group);
    openTryOtherServicesModal();
  },
};

/** What promotions say above a group. */
const GroupOffers = observer(function GroupOffers() {
  useEffect(() => waitForTurn('second group', secondGroupPrompt), []);
  const isSecond = UserStore.isCrossSellingVisible && PostStore.isPromoAppliable === true && isForOpenGroup();
  return (
    <>
      {PostStore.freeMonths && <FreeMonthsPostBanner />}
      {isSecond && <CrossSellingBanner visible />}
      {!isSecond && canPay() && <PostAcceptedBanner />}
    </>
  );
});

export default GroupOffers;
