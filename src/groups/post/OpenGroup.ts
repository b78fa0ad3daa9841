import dayjs from 'dayjs';
import { BaseStore, createStore, type LoadStatus } from '@/lib/BaseStore';
import { debounced } from '@/lib/debounced';
import type { PostAdmin, PostDetails, PostMember, SharingPostDetail } from '@/services/groups/Group';
import type { MembershipStatus } from '@/services/groups/MembershipStatus';
import { NotificationStore } from '@/stores/NotificationStore';
import { UserStore } from '@/stores/UserStore';
import { FeedStore } from '../FeedStore';
import { RatingStore } from '../RatingStore';
import { Administration } from './Administration';
import { Checkout } from './Checkout';
import { fetchGroup, isExperienceId } from './fetchGroup';
import { GroupPromotions } from './GroupPromotions';
import { Payment } from './Payment';

type GroupId = number | string;

/** A page that opens asks several times; one request serves all. */
const BURST_MS = 500;

/** The owner comes first and has no membership of his own. */
export type Joiner = PostMember | (PostAdmin & Partial<PostMember>);

/** The one group that the user has open: what it is, who is in it, and how the user stands to it. */
export const OpenGroup = createStore(
  class OpenGroup extends BaseStore {
    status!: LoadStatus;
    /** Why the last load failed. */
    failure: Error | undefined;
    /** Of the group that was asked for last. Until its answer is there, the store holds another one or none. */
    asked!: GroupId | '';
    /** Of the group that the store holds, as the address names it. */
    id!: GroupId | '';
    post!: Partial<PostDetails> & { adminName?: string; adminSurname?: string; postTitle?: string };
    adminDetails!: Partial<PostAdmin> & { adminIsOnline?: boolean | undefined };
    joiners!: Joiner[];
    userStatus!: MembershipStatus | '';
    userRelation!: { relation?: string | null };
    userInvited: boolean | undefined;
    wasInvited: boolean | undefined;
    exJoiner!: boolean;
    promoTokensReservationId: GroupId | null | undefined;
    /** When the user's paid period ends. */
    expiration!: { expiredDate?: string | null };

    #fetch = debounced(fetchGroup, BURST_MS);

    override factory() {
      this.status = 'PENDING';
      this.failure = undefined;
      this.asked = '';
      this.id = '';
      this.post = {};
      this.adminDetails = {};
      this.joiners = [];
      this.userStatus = '';
      this.userRelation = {};
      this.userInvited = undefined;
      this.wasInvited = undefined;
      this.exJoiner = false;
      this.promoTokensReservationId = undefined;
      this.expiration = {};
    }

    /** True when the group is there. A load that a newer one or a reset has overtaken changes nothing. */
    async get(id: GroupId | undefined): Promise<boolean | undefined> {
      if (!id) {
        this.status = 'ERROR';
        return undefined;
      }
      return this.load(id, this.#fetch(id));
    }

    /** The same without waiting for further calls: somebody has gone to the group and looks at an empty page. */
    open(id: GroupId): Promise<boolean | undefined> {
      return this.load(id, fetchGroup(id));
    }

    private load(id: GroupId, answer: ReturnType<typeof fetchGroup>): Promise<boolean | undefined> {
      this.asked = id;
      return this.ask(
        'status',
        answer,
        (group) => this.take(id, group),
        (failure) => {
          this.failure = failure;
        },
      );
    }

    /** Loads a group anew that has changed, unless somebody has moved on to another one meanwhile. */
    async refresh(id: GroupId | ''): Promise<void> {
      if (id && String(id) === String(this.asked)) await this.get(id);
    }

    private take(id: GroupId, group: SharingPostDetail) {
      const { details, admin, me } = group;
      const isFirst = String(this.id) !== String(id);
      this.id = id;
      this.post = {
        ...details,
        adminName: admin.name,
        adminSurname: admin.surname,
        postTitle: details.title,
      };
      this.joiners = [admin, ...Object.values(group.members ?? {})];
      this.userRelation = { relation: me.relationWithAdmin };
      this.userStatus = me.status;
      this.userInvited = me.invited;
      FeedStore.set('invitedTo', me.invited ? id : undefined);
      this.wasInvited = me.wasInvited;
      this.exJoiner = me.exJoiner ?? false;
      this.adminDetails = { ...admin, adminIsOnline: me.status === 'owner' || undefined };
      this.promoTokensReservationId = group.promoTokensReservationId;
      this.expiration = { expiredDate: this.loggedUser.expiredAt ?? null };
      Administration.takeSettings(details);
      if (isFirst) GroupPromotions.promoTokens = undefined;
      this.loadWhatElseShows(id, admin.id);
      if (isFirst) {
        Checkout.resetCheckout();
        RatingStore.reset();
      }
      const hasToAsk = this.isUserJoinedOrSuspended && RatingStore.hasUserRatedGroup === undefined;
      if (hasToAsk) void this.askForRating(id, isFirst);
    }

    /** The page stands without these, and each appears when it comes. */
    private loadWhatElseShows(id: GroupId, adminId: number) {
      if (FeedStore.status.services !== 'SUCCESS') void FeedStore.getAvailableServices();
      void Payment.getPayRequestStatus();
      void GroupPromotions.loadPromoTokens();
      void GroupPromotions.getActivableServicePlans(this.post.groupTag ?? '', false);
      void GroupPromotions.getPromo(id, adminId);
      if (this.isUserOwned) void NotificationStore.requests.refresh();
      else
        void this.ask('adminIsOnline', NotificationStore.isAdminOnline(adminId), (isOnline) => {
          this.adminDetails.adminIsOnline = isOnline;
        });
      if (this.isUserJoined) void Administration.getSharingPostUserDetails();
    }

    /**
     * Whoever has been a member for a month and has not said yet what it is like is asked on each visit, unless there is a
     * share to pay first.
     */
    private async askForRating(id: GroupId, isFirst: boolean) {
      if (!(await RatingStore.hasUserRated(id)) || this.id !== id) return;
      if (RatingStore.hasUserRatedGroup) await RatingStore.getUserRating(id);
      else if (isFirst && this.isInGroupByOneMonth && !this.isLoggedUserRenewable)
        RatingStore.set('isOpen', true);
    }

    get isUserOwned(): boolean {
      return this.userStatus === 'owner';
    }
    get isUserNotJoined(): boolean {
      return this.userStatus === 'visitor';
    }
    get isUserPending(): boolean {
      return this.userStatus === 'pending';
    }
    get isUserAccepted(): boolean {
      return this.userStatus === 'inside';
    }
    get isUserConfirm(): boolean {
      return this.userStatus === 'confirm';
    }
    /** Also while the next share waits to be paid by hand. */
    get isUserJoined(): boolean {
      return this.userStatus === 'joiner' || this.userStatus === 'pending_payment';
    }
    get isUserSuspended(): boolean {
      return this.userStatus === 'suspended';
    }
    get isUserJoinedOrSuspended(): boolean {
      return this.isUserJoined || this.isUserSuspended;
    }
    get isUserOldJoiner(): boolean {
      return this.exJoiner;
    }
    get isUserOldJoinerCanEnter(): boolean {
      return this.exJoiner && this.isUserNotJoined;
    }
    /** The next payment is not the first one. */
    get isRenew(): boolean {
      return this.exJoiner || this.isUserJoinedOrSuspended || this.userStatus === 'ended';
    }

    get isActive(): boolean {
      return this.post.status === 'active';
    }
    get isSuspended(): boolean {
      return this.post.status === 'suspended';
    }
    get isClosed(): boolean {
      return this.isSuspended || this.post.status === 'ended';
    }
    get isFull(): boolean {
      return this.post.freeSlots === 0;
    }
    get isExperience(): boolean {
      return isExperienceId(this.post.id ?? '');
    }

    /** The signed-in user among the members, or an empty record. */
    get loggedUser(): Partial<PostMember> {
      return this.joiners.find(({ id }) => id === UserStore.user.id) ?? {};
    }
    get isLoggedUserExpired(): boolean {
      const { expiration } = this.loggedUser;
      return Boolean(expiration?.expired && expiration.date);
    }
    get isLoggedUserRenewable(): boolean {
      const isDue = this.userStatus === 'pending_payment' || Boolean(this.loggedUser.renewable);
      return isDue && this.isUserJoined;
    }
    get isInGroupByOneMonth(): boolean {
      const { joinerSince } = this.loggedUser;
      return Boolean(joinerSince) && dayjs().startOf('day').diff(dayjs(joinerSince), 'day') > 30;
    }
  },
);
