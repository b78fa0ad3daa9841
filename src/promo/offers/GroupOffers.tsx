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
import { isOfferForOpenGroup } from './secondGroup';

const FreeMonthsPostBanner = lazyScreen(() => import('./FreeMonthsPostBanner'));
const CrossSellingBanner = lazyScreen(() => import('./CrossSellingBanner'));

/** Groups whose prompt was shown. The prompt doesn't open again when the user returns from the chat. */
const promptedGroups = new WeakSet<typeof PostStore.group>();

const isNotPrompted = () => !promptedGroups.has(PostStore.group);

const canPay = () => PostStore.isUserAccepted && !PostStore.isShut;

/** True if the user gets a second group at a reduced price for paying this share. */
const isSecondGroupOffered = () =>
  isNotPrompted() &&
  canPay() &&
  UserStore.isCrossSellingPending &&
  UserStore.user.crossSelling?.sharingPostId === PostStore.post.id;

const secondGroupPrompt = {
  isDue: isSecondGroupOffered,
  prepare: () => import('./openTryOtherServicesModal'),
  open({ openTryOtherServicesModal }: typeof import('./openTryOtherServicesModal')) {
    promptedGroups.add(PostStore.group);
    openTryOtherServicesModal();
  },
};

/** Whether the user is a new member, whose first month Mivelo may pay. */
const isInFirstMonth = () => PostStore.isUserJoined && PostStore.hasNeverRenewed;

/** The dialog to open about the free month, if any. */
function firstMonthMode(): AutoPromoMode | undefined {
  // In a closing group there is no further month to pay.
  if (PostStore.isClosed || !PostStore.isAutoPromo || !isInFirstMonth()) return undefined;
  // Not shown in the last days: the dialog would say that the month is over, but the user can't renew yet.
  const isNew = UserStore.hasPassed('auto_promo') === false && !PostStore.isAutoPromoExpired;
  if (isNew || PostStore.isLoggedUserExpired) return 'info';
  return CardStore.isKnown && !CardStore.isSaved ? 'card' : undefined;
}

const firstMonthPrompt = {
  isOptional: true,
  isDue: () => isNotPrompted() && firstMonthMode(),
  prepare: () => import('./openAutoPromoModal'),
  open({ openAutoPromoModal }: typeof import('./openAutoPromoModal')) {
    promptedGroups.add(PostStore.group);
    openAutoPromoModal(firstMonthMode());
  },
};

/** Queues the dialog about the free month for new members. */
function useFirstMonthPrompt() {
  const isFirstMonth = isInFirstMonth();
  useEffect(() => {
    if (!isFirstMonth) return undefined;
    void getAutoPromo(false);
    void CardStore.load();
    return queuePrompt('first month', firstMonthPrompt);
  }, [isFirstMonth]);
}

const GroupOffers = observer(function GroupOffers() {
  useEffect(() => queuePrompt('second group', secondGroupPrompt), []);
  useFirstMonthPrompt();
  const hasSecondGroupOffer =
    UserStore.isCrossSellingVisible && PostStore.isPromoAppliable === true && isOfferForOpenGroup();
  return (
    <>
      {PostStore.freeMonths && <FreeMonthsPostBanner />}
      {hasSecondGroupOffer && <CrossSellingBanner visible />}
      {!hasSecondGroupOffer && canPay() && <PostAcceptedBanner />}
    </>
  );
});

export default GroupOffers;
