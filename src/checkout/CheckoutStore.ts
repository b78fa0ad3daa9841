import { reaction, when } from 'mobx';
import { CardStore } from '@/card/CardStore';
import { muteOptionalPrompts } from '@/device/promptQueue';
import { trackPresence } from '@/device/trackPresence';
import { FeedStore } from '@/groups/FeedStore';
import { PostStore } from '@/groups/PostStore';
import { address } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { latestOnly } from '@/lib/latestOnly';
import { inCents, type MoneyLike } from '@/lib/Money';
import { withTimeout } from '@/lib/withTimeout';
import { umsClient } from '@/services/clients';
import { similarGroupsPath } from '@/services/groups/similarGroupsPath';
import { dispatchPixel } from '@/services/pixel';
import { invalidateContacts } from '@/services/relations';
import { invalidate } from '@/services/sharedCache';
import { AppShellStore } from '@/stores/AppShellStore';
import { LoaderStore } from '@/stores/LoaderStore';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';

/** A page that takes longer to open is not waited for. */
const LONGEST_MOVE_MS = 3000;

const steps: readonly (typeof PostStore.step)[] = ['CHECKOUT', 'SAFETY', 'PAYMENT', 'SUCCESS'];

/** What a press stands for, however long its answers take and whatever is on screen by then. */
interface Press {
  /** The one that is joined and paid. */
  group: typeof PostStore.group;
  /** To be asked right before each change that is sent: see `trackPresence`. */
  isWanted: () => boolean;
  isSamePerson: () => boolean;
  /** Opens another page of the group, or ends the checkout at the group itself. */
  open: (page: string) => Promise<void>;
}

const placeOf = ({ id }: Press['group']): string => address`/post/${id}`;

/** Whether the group takes requests; if not, others like it are on screen now. */
function takesRequests({ group, isWanted }: Press): Promise<boolean> {
  const { id = 0 } = group.post;
  return FeedStore.checkIfUserShouldJoinGroup(id, similarGroupsPath(group.post), isWanted);
}

/**
 * Whether the page says what is to be paid by now, and with which card. If not, it shows that, and nothing is paid. While nobody
 * can say whether there is another card, the one on the page pays.
 */
async function isStillSo({ group, isWanted }: Press, total: MoneyLike, card: string): Promise<boolean> {
  const [totalNow] = await Promise.all([group.askTotal(total), withTimeout(CardStore.get())]);
  if (!isWanted()) return false;
  const isSameCard = CardStore.face === card;
  const isSameTotal = inCents(totalNow) === inCents(total) && totalNow.currency === total.currency;
  if (isSameCard && isSameTotal) return true;
  invalidate('/store/getUserFeatures');
  await group.load();
  await withTimeout(group.loadPromoTokens());
  ToastStore.warn(isSameTotal ? 'Info.PostPayment.cardChanged' : 'Info.PostPayment.totalChanged');
  return false;
}

/** The owner has invited the user, and hears how they know each other. */
function tellRelation({ adminDetails, _relationship: relation }: typeof PostStore.group) {
  void umsClient
    .post('createRelations', [{ userId: UserStore.user.id, friendId: adminDetails.id, relation }])
    .then(() => invalidateContacts(adminDetails.id));
}

/**
 * What the steps of a checkout do. `isBusy` belongs to the action and not to its button: whatever page or button the action
 * puts in the place of the one that was pressed, no second action starts.
 */
export const CheckoutStore = createStore(
  class CheckoutStore extends BaseStore {
    isBusy!: boolean;
    /** The group that was asked without a card to show first: the card is the second step there, and the last. */
    askedAtOnce!: typeof PostStore.id | undefined;

    #presses = latestOnly();

    override factory() {
      this.isBusy = false;
      this.askedAtOnce = undefined;
    }

    /** Who belongs to the group, was invited or has a card goes on to pay. Everybody else only asks to join. */
    get stepCount(): number {
      const isMember = PostStore.isUserPending || PostStore.isUserJoined || PostStore.isUserAccepted;
      if (isMember && this.askedAtOnce === PostStore.id) return 2;
      return isMember || PostStore.wasInvited || CardStore.isSaved ? 3 : 2;
    }

    /** The one that the user is at, from 1 on. */
    get stepNumber(): number {
      return Math.min(steps.indexOf(PostStore.step) + 1, this.stepCount);
    }

    /** The relation and the terms are given. Without a card to show first, the request goes out at once. */
    confirmRelation(): Promise<void> {
      return this.once(async (press) => {
        dispatchPixel('button-click-send-request');
        dispatchPixel('click-app-post-checkout-confirm-button');
        const { group, open } = press;
        this.askedAtOnce = undefined;
        if (group.wasInvited && !group.isExperience) tellRelation(group);
        else if (group.isExperience || !CardStore.isSaved) {
          this.askedAtOnce = group.id;
          if (!(await takesRequests(press)) || !(await this.join(press))) return;
          await this.joined(press);
          AppShellStore.showNotificationPrompt();
          return;
        }
        await open('/checkout/safety');
      });
    }

    /** An experience asks for nothing beforehand: its own page sends the request. */
    joinExperience(): Promise<void> {
      return this.once(async (press) => {
        if ((await takesRequests(press)) && (await this.join(press))) await this.joined(press);
      });
    }

    confirmSafety(): Promise<void> {
      return this.once(async (press) => {
        if (await takesRequests(press)) await press.open('/payment');
      });
    }

    /**
     * Saves the card that was typed in, and then does what the user's place in the group calls for. `total` is what the
     * button says.
     */
    confirmPayment(total: MoneyLike): Promise<void> {
      return this.once(async (press) => {
        dispatchPixel('click-app-post-payment-confirm-button');
        // The owner may answer while the card is being saved: what the button said is what is done.
        const { isUserPending, isUserOutside } = press.group;
        const isNewCard = CardStore.isOpen;
        if (isNewCard && !(await CardStore.save())) return;
        if (!press.isWanted()) return;
        if (isUserPending) {
          await this.close(press, isNewCard ? '/checkout/payment-success' : '/checkout/success');
          return;
        }
        if (isUserOutside) {
          if (!(await this.join(press))) return;
          if ((await this.joined(press)) && !UserStore.hasCellphone) ModalStore.pending('verifyPhone');
          return;
        }
        await this.pay(press, total);
      });
    }

    /** Where others were faster, the group's page shows what can still be done. */
    private async join({ group, open }: Press): Promise<boolean> {
      const isSent = await (group.isExperience ? group.joinExperience() : group.join());
      if (!isSent && group.isShut) await open('');
      return isSent;
    }

    /** The checkout has reached its end: nobody looks for a group any more. Gives whether the user is there. */
    private async close({ group, open }: Press, page: string): Promise<boolean> {
      if (page) group.set('step', 'SUCCESS');
      await open(page);
      const isThere = NavigationStore.route === placeOf(group) + page;
      if (isThere) NavigationStore.putHomeBelow();
      return isThere;
    }

    private joined(press: Press): Promise<boolean> {
      muteOptionalPrompts(placeOf(press.group));
      return this.close(press, '/checkout/success');
    }

    private async pay(press: Press, total: MoneyLike) {
      const { group, isWanted, isSamePerson, open } = press;
      // A card that was just saved may still load. Without its name a retry would count as another payment.
      await CardStore.load();
      const card = CardStore.face;
      // Until it begins, the way back is open. Once its end is told, nothing says any more that it is on its way.
      const watching = reaction(
        () => group.isPaymentUntold,
        (isUntold) => {
          if (!isUntold) LoaderStore.hide();
          else if (isWanted()) LoaderStore.show('PostPayment.spinner');
        },
        { fireImmediately: true },
      );
      const paying = group.pay({ total, card, isWanted, isStillSo: () => isStillSo(press, total, card) });
      const isPaid = await paying.finally(watching);
      // Whoever is signed in by now has paid nothing. The other one goes on with this payment after the next log-in.
      if (!isSamePerson()) return;
      // The card may have been removed or replaced in another tab.
      if (isPaid === false) void CardStore.get();
      if (isPaid) await this.close(press, '');
      else if (group.isShut) await open('');
    }

    private async once(act: (press: Press) => Promise<void>): Promise<void> {
      if (this.isBusy) return;
      this.isBusy = true;
      const isSamePerson = latestOnly().start();
      const isWanted = trackPresence();
      const { group } = PostStore;
      const { route } = NavigationStore;
      const place = placeOf(group);
      const isLatest = this.#presses.start();
      // Whoever leaves by themselves can press something else at once.
      const free = when(
        () => NavigationStore.route !== route,
        () => {
          if (isLatest()) this.isBusy = false;
        },
      );
      /** Whoever has gone elsewhere meanwhile stays there. */
      const open = async (page: string) => {
        if (NavigationStore.route !== route || place + page === route) return;
        free();
        if (page) NavigationStore.stack(place + page);
        else NavigationStore.returnTo(place);
        await when(() => NavigationStore.route !== route, { timeout: LONGEST_MOVE_MS }).catch(console.warn);
      };
      try {
        await act({ group, isWanted, isSamePerson, open });
      } finally {
        free();
        if (isLatest()) this.end();
      }
    }

    private end() {
      LoaderStore.hide();
      this.isBusy = false;
    }
  },
);
