import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { CardStore } from '@/card/CardStore';
import { queuePrompt } from '@/device/promptQueue';
import { PostStore } from '@/groups/PostStore';
import { lazyScreen } from '@/kit/lazyScreen';
import { UserStore } from '@/stores/UserStore';
import { getAutoPromo } from './getAutoPromo';
import type { AutoPromoMode } from './openAutoPromoModal';
import { PostAcceptedBanner } from './PostAcceptedBanner';
import { isForOpenGroup } from './secondGroup';

const FreeMonthsPostBanner = lazyScreen(() => import('./FreeMonthsPostBanner'));
const CrossSellingBanner = lazyScreen(() => import('./CrossSellingBanner'));

/** Who comes back from the chat isn't told again. */
const told = new WeakSet<typeof PostStore.group>();

const isNews = () => !told.has(PostStore.group);

const canPay = () => PostStore.isUserAccepted && !PostStore.isShut;

/** Paying this very share earns the user a second group at a small price. */
const isToTell = () =>
  isNews() &&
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

/** Mivelo may pay the first month of a new member. */
const isInFirstMonth = () => PostStore.isUserJoined && PostStore.hasNeverRenewed;

/** How such a month works, that it is over, or that a card is missing to go on. */
function firstMonthMode(): AutoPromoMode | undefined {
  if (!PostStore.isAutoPromo || !isInFirstMonth()) return undefined;
  // In its last days the month would be called over, and nobody could renew yet.
  const isNew = UserStore.hasPassed('auto_promo') === false && !PostStore.isAutoPromoExpired;
  if (isNew || PostStore.isLoggedUserExpired) return 'info';
  return CardStore.isKnown && !CardStore.isSaved ? 'card' : undefined;
}

const firstMonthPrompt = {
  canWait: true,
  isDue: () => isNews() && firstMonthMode(),
  prepare: () => import('./openAutoPromoModal'),
  open({ openAutoPromoModal }: typeof import('./openAutoPromoModal')) {
    told.add(PostStore.group);
    openAutoPromoModal(firstMonthMode());
  },
};

/** Tells a new member of the month that Mivelo pays, if it does. */
function useFirstMonth() {
  const mayBe = isInFirstMonth();
  useEffect(() => {
    if (!mayBe) return undefined;
    void getAutoPromo(false);
    void CardStore.load();
    return queuePrompt('first month', firstMonthPrompt);
  }, [mayBe]);
}

/** What promotions say above a group. */
const GroupOffers = observer(function GroupOffers() {
  useEffect(() => queuePrompt('second group', secondGroupPrompt), []);
  useFirstMonth();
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
