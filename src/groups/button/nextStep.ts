import { CardStatus, CardStore } from '@/card/CardStore';
import { trackPresence } from '@/device/trackPresence';
import type { TextKey } from '@/i18n/Texts';
import { isRouteOpen } from '@/kit/page/openRoutes';
import type { ColorName } from '@/kit/theme';
import { urlPath } from '@/lib/urls';
import { withTimeout } from '@/lib/withTimeout';
import { similarGroupsPath } from '@/services/groups/similarGroupsPath';
import { dispatchPixel } from '@/services/pixel';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { addToastGroupIfLeft } from '../addToastGroupIfLeft';
import { FeedStore } from '../FeedStore';
import { PostStore } from '../PostStore';
import { CryptoStore } from '../vault/CryptoStore';
import { VaultletStore } from '../vault/VaultletStore';
import { goToPayment } from './goToPayment';
import { openPostAcceptedCompleteModal } from './openPostAcceptedCompleteModal';

export interface Step {
  title: TextKey;
  color: ColorName;
  icon: string;
  press: () => unknown;
  /** Marks the button as the target of a tour. */
  className?: string;
  /** True while the data that determines the step is loading. */
  busy?: boolean;
  /** Text above the button. */
  note?: TextKey;
}

const pathOf = (page: string) => `${urlPath`/post/${PostStore.id}`}/${page}`;

/** Opens the checkout or, if the group takes no requests, a search for similar groups. */
async function join(page = 'checkout', onAllowed?: () => void) {
  dispatchPixel('click-app-post-join-group-button');
  const { group } = PostStore;
  const { id = 0 } = group.post;
  if (
    !(await FeedStore.checkIfUserShouldJoinGroup(id, similarGroupsPath(group.post))) ||
    group !== PostStore.group
  )
    return;
  dispatchPixel('button-click-join-group');
  onAllowed?.();
  group.set('step', 'CHECKOUT');
  NavigationStore.stack(pathOf(page));
}

function joinAgain() {
  ModalStore.idleAll();
  ModalStore.setStandard('PostOldJoinerModal', {
    description: 'description.body',
    inject: { description: ['PostOldJoinerModal.description.footer'] },
    align: 'start',
    closable: true,
    onPress: () => join(undefined, ModalStore.opened('standard').idle),
  });
}

function pay() {
  dispatchPixel('button-click-pay-group');
  dispatchPixel('click-app-post-pay-group-button');
  PostStore.goToPayment();
}

const suspendedStep: Step = {
  title: 'Post.buttonSuspended',
  color: 'black',
  icon: 'ios-pause',
  press: () => ToastStore.info('PostButton.suspended'),
};

/** Custom groups are reviewed first. During the review, no one can join or be invited. */
function stepInReview(): Step {
  const text = PostStore.isUserOwned ? 'PostButton.ownInReview' : 'PostButton.inReview';
  const press = () => ToastStore.info(text);
  return { title: 'Post.buttonInReview', color: 'black', icon: 'ios-hourglass', press, note: `Info.${text}` };
}

function stepOfOutsider(): Step | undefined {
  const { isUserPending, isUserAccepted, wasInvited, userInvited, exJoiner } = PostStore;
  if (PostStore.isInReview) return stepInReview();
  // Without a price, users can't join or pay.
  if (!PostStore.hasPrice) return undefined;
  if (PostStore.isFull) {
    const showFull = () => ToastStore.error('PostButton.payFull');
    const press = isUserAccepted ? openPostAcceptedCompleteModal : showFull;
    return { title: 'Post.buttonPayFull', color: 'red', icon: 'ios-alert', press };
  }
  // Accepted users skip the checkout, as they have already stated how they know the owner.
  if (isUserAccepted) {
    const title = NavigationStore.route.includes('summary') ? 'Post.buttonPaySummary' : 'Post.buttonPay';
    return { title, color: 'red', icon: 'ios-card', press: pay };
  }
  if (wasInvited)
    return {
      title: 'Post.buttonPay',
      color: 'red',
      icon: 'ios-alert',
      press: () => join('checkout/invited'),
    };
  if (isUserPending) return stepWhilePending();
  if (!userInvited && PostStore.isServiceSubscribable === false) {
    const press = () => ToastStore.error('PostButton.unsubscribable');
    return { title: 'Post.buttonUnsubscribable', color: 'black', icon: 'ios-alert', press };
  }
  return {
    title: 'Post.buttonJoin',
    color: 'red',
    icon: 'md-log-in',
    className: 'tutorial-post-join',
    press: exJoiner ? joinAgain : () => join(),
  };
}

/** Opens the credentials or, without any, the chat. */
function stepOfMember(): Step | undefined {
  const { hasSecret } = CryptoStore;
  if (hasSecret !== false && VaultletStore.isAuthorized) {
    const press = () => VaultletStore.openManager();
    const busy = hasSecret === undefined;
    return { title: 'Post.buttonVaultlet', color: 'red', icon: 'md-help-circle', press, busy };
  }
  if (!isRouteOpen(pathOf('chat'))) return undefined;
  return { title: 'Post.buttonJoined', color: 'red', icon: 'md-help-circle', press: PostStore.goToChat };
}

/** Lets users without a card add one while they wait for the owner's decision. */
function stepWhilePending(): Step {
  const press = async () => {
    const isPresent = trackPresence();
    await withTimeout(CardStore.load());
    if (!isPresent()) return;
    if (CardStore.status === CardStatus.SUCCESS_EMPTY) goToPayment();
    else ToastStore.info('PostButton.pending');
  };
  return CardStore.status === CardStatus.SUCCESS_EMPTY
    ? { title: 'Post.buttonPay', color: 'red', icon: 'ios-card', press }
    : { title: 'Post.buttonPending', color: 'red', icon: 'ios-hourglass', press };
}

function stepOfOwner(): Step | undefined {
  // In closed markets, groups can't be reopened.
  if (PostStore.isSuspended && !UserStore.isInAClosedMarketCountry) {
    const { group } = PostStore;
    const press = async () => {
      await group.cancelSuspension();
      addToastGroupIfLeft(group);
    };
    return { title: 'Post.buttonCancelSuspension', color: 'red', icon: 'ios-play', press };
  }
  if (PostStore.isClosed) return suspendedStep;
  if (PostStore.isInReview) return stepInReview();
  if (PostStore.isFull) {
    const press = () => ToastStore.info('PostButton.ownedFull');
    return { title: 'Post.buttonPayFull', color: 'green', icon: 'ios-pause', press };
  }
  if (!ModalStore.has('sharePost')) return undefined;
  const press = () => ModalStore.pending('sharePost');
  return { title: 'Post.buttonOwned', color: 'red', icon: 'md-share', press };
}

/** Checks the state of a payment in progress. Shows a message if it is still being processed. */
async function checkPayment() {
  await PostStore.getPayRequestStatus();
  if (PostStore.isBeingPaid) ToastStore.warn('Info.PostButton.submitted');
}

/** Returns the user's next step in the open group, or undefined if there is none. */
export function nextStep(): Step | undefined {
  const { userStatus } = PostStore;
  if (PostStore.isUserOwned) return stepOfOwner();
  if (PostStore.isBeingPaid)
    return { title: 'Post.buttonSubmitted', color: 'red', icon: 'ios-hourglass', press: checkPayment };
  const canRenew = PostStore.isLoggedUserRenewable && !PostStore.isShut;
  if (PostStore.isUserJoined && !canRenew) return stepOfMember();
  if (PostStore.isClosed) return suspendedStep;
  switch (userStatus) {
    case 'confirm':
      if (!PostStore.hasPrice) return undefined;
      return { title: 'Post.buttonConfirm', color: 'red', icon: 'ios-card', press: pay };
    case 'joiner':
    case 'pending_payment':
      return { title: 'Post.buttonRenew', color: 'red', icon: 'ios-card', press: pay };
    case 'suspended':
      return {
        ...suspendedStep,
        icon: 'ios-information-circle-outline',
        press: () => ToastStore.info('PostButton.quit'),
      };
    case 'kicked': {
      const press = () => ToastStore.info('PostButton.kicked');
      return { title: 'Post.buttonKicked', color: 'black', icon: 'md-close-circle', press };
    }
    case 'visitor':
    case 'ended':
    case 'pending':
    case 'inside':
      return stepOfOutsider();
    default:
      return undefined;
  }
}
