import dayjs from 'dayjs';
import type { LoadStatus } from '@/lib/BaseStore';
import { debounce } from '@/lib/debounce';
import { latestResponse } from '@/lib/latestResponse';
import { withTimeout } from '@/lib/withTimeout';
import { type ErrorValue, isError } from '@/services/AppError';
import type { PostAdmin, PostDetails, PostMember, SharingPostDetail } from '@/services/groups/Group';
import { statusRules } from '@/services/groups/groupStatus';
import type { MembershipStatus } from '@/services/groups/MembershipStatus';
import { isInReview } from '@/services/groups/userGroupStatus';
import { loadWithRetry } from '@/services/onServiceBack';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { UserStore } from '@/stores/UserStore';
import { isExperienceId } from '../experience/isExperienceId';
import { FeedStore } from '../FeedStore';
import { fetchGroup, type GroupId } from './fetchGroup';
import { GroupPart } from './GroupPart';
import { nameOfGroup } from './nameOfGroup';
import type { OpenGroup } from './OpenGroup';

/** Whatever follows each other in this time is one request. */
const BURST_MS = 500;

/** Whoever has just asked knows how things are. */
const FRESH_MS = 2000;

/** A group that is there isn't held up for long by what stands above it. */
const BANNER_PATIENCE_MS = 1000;

/** Also while the next share waits to be paid by hand. */
const isJoined = (status: MembershipStatus | ''): boolean =>
  status === 'joiner' || status === 'pending_payment';
const isJoinedOrSuspended = (status: MembershipStatus | ''): boolean =>
  isJoined(status) || status === 'suspended';

/** The owner comes first and has no membership of his own. */
export type Joiner = PostMember | (PostAdmin & Partial<PostMember>);

/** What a group is, who is in it, and how the user stands to it. */
export class GroupRecord extends GroupPart {
  /** As the address names it. */
  id: GroupId | '';
  status: LoadStatus = 'PENDING';
  /** Why the last load failed. */
  failure: Error | undefined;
  post: Partial<PostDetails> & { adminName?: string; adminSurname?: string; postTitle?: string } = {};
  adminDetails: Partial<PostAdmin> & { adminIsOnline?: boolean | undefined } = {};
  joiners: Joiner[] = [];
  userStatus: MembershipStatus | '' = '';
  userRelation: { relation?: string | null } = {};
  userInvited: boolean | undefined;
  wasInvited: boolean | undefined;
  exJoiner = false;
  promoTokensReservationId: GroupId | null | undefined;
  /** When the user's paid period ends. */
  expiration: { expiredDate?: string | null } = {};

  readonly #onReload: () => void;
  #stopLoading = () => {};
  #stopAsking = () => {};
  /** When the record was asked for last. */
  #askedAt = Number.NEGATIVE_INFINITY;
  /** How the user stood when all that shows beside the record was loaded. Undefined when it is to be loaded anew. */
  #standing: string | undefined;
  /** Somebody has just come to the group. */
  #isVisitNew = true;

  constructor(group: () => OpenGroup, id: GroupId | '', onReload: () => void) {
    super(group);
    this.id = id;
    this.#onReload = onReload;
  }

  /** The group with all that its page shows of it. True when it is there. A failure leaves what was known of it. */
  load(): Promise<boolean | undefined> {
    this.#standing = undefined;
    return this.check();
  }

  /** The record alone, by which questions and changes are judged. What else shows comes anew if the user stands otherwise. */
  async check(): Promise<boolean | undefined> {
    if (!this.id) {
      this.status = 'ERROR';
      return undefined;
    }
    return this.#check();
  }

  #check = latestResponse(() => {
    this.#askedAt = performance.now();
    const fail = (failure: Error) => {
      this.failure = failure;
    };
    return this.trackRequest('status', this.fetch(this.id), (reply) => this.take(reply), fail);
  });

  /** What the group asks of its owner or of a member stands above it, so it comes with it. */
  private async fetch(id: GroupId): Promise<SharingPostDetail | ErrorValue> {
    const { rating, promo, getPromo } = this.group;
    const isNew = !this.post.id;
    // Only the record says who is a member. Asked beforehand, the answer is there by then.
    const ratingAnswer = isNew && rating.hasUserRated(id);
    const reply = await fetchGroup(id);
    if (isError(reply)) return reply;
    const { admin, me } = reply;
    const banners: unknown[] = [isJoinedOrSuspended(me.status) && ratingAnswer];
    if (me.status === 'owner') {
      if (isNew || promo.freeMonths) banners.push(getPromo(id, admin.id));
      if (!this.#standing) banners.push(NotificationStore.renewAllRequests());
    }
    await withTimeout(Promise.all(banners), BANNER_PATIENCE_MS);
    return reply;
  }

  /** Asks for the group anew, as after each change. */
  reload = debounce(() => {
    this.#onReload();
    return this.check();
  }, BURST_MS);

  /** Asked for a moment ago: nobody has to ask again. */
  get isFresh(): boolean {
    return this.status !== 'ERROR' && performance.now() - this.#askedAt < FRESH_MS;
  }

  private take({ details, admin, me, members, promoTokensReservationId }: SharingPostDetail) {
    // A price that was there stays for who is about to pay: it is asked anew before money moves.
    const { priceWithFee, priceNoFee, fee } = details.priceWithFee ? details : this.post;
    const title = nameOfGroup(details);
    this.post = {
      ...details,
      ...(priceWithFee && { priceWithFee, priceNoFee, fee }),
      title,
      adminName: admin.name,
      adminSurname: admin.surname,
      postTitle: title,
    };
    this.joiners = [admin, ...Object.values(members ?? {})];
    this.userRelation = { relation: me.relationWithAdmin };
    // The record doesn't know of a payment that is on its way.
    this.userStatus = me.status === 'inside' && this.group.isBeingPaid ? 'request_submitted' : me.status;
    this.userInvited = me.invited;
    FeedStore.set(`invitedTo.${this.id}`, me.invited);
    this.wasInvited = me.wasInvited;
    this.exJoiner = me.exJoiner ?? false;
    const { adminIsOnline } = this.adminDetails;
    this.adminDetails = { ...admin, adminIsOnline: me.status === 'owner' || adminIsOnline };
    this.promoTokensReservationId = promoTokensReservationId;
    this.expiration = { expiredDate: this.loggedUser.expiredAt ?? null };
    this.group.takeSettings(details);
    this.#stopAsking();
    this.#stopAsking = loadWithRetry(
      this.group.getPayRequestStatus,
      // A refund that is answered changes nothing in the record.
      async () => !this.isUserJoined || this.group.getSharingPostUserDetails(),
    );
    const { expired, expiredAt, renewable } = this.loggedUser;
    const share = [expired, expiredAt, renewable, details.priceWithFee, promoTokensReservationId];
    const standing = JSON.stringify([me, share]);
    if (standing === this.#standing) return;
    this.#standing = standing;
    this.loadWhatElseShows(admin.id);
  }

  /** The page stands without these, and each appears when it comes. */
  private loadWhatElseShows(adminId: number) {
    const { group } = this;
    this.#stopLoading();
    this.#stopLoading = loadWithRetry(
      FeedStore.loadServices,
      group.loadPromoTokens,
      async () => group.plans.length > 0 || group.getActivableServicePlans(this.post.groupTag ?? '', false),
      () => (this.isUserOwned ? NotificationStore.getAllRequests() : this.askWhetherOnline(adminId)),
      async () => !this.isUserJoinedOrSuspended || this.askForRating(),
    );
  }

  private async askWhetherOnline(adminId: number): Promise<boolean | undefined> {
    const isTaken = await this.trackRequest(
      'adminIsOnline',
      NotificationStore.isAdminOnline(adminId),
      (isOnline) => {
        this.adminDetails.adminIsOnline = isOnline;
      },
    );
    return isTaken && this.adminDetails.adminIsOnline !== undefined;
  }

  /** Whoever has been a member for a month and has not said yet what it is like is asked on each visit. */
  private async askForRating(): Promise<boolean | undefined> {
    const { rating } = this.group;
    const isAnswered = rating.hasUserRatedGroup !== undefined || (await rating.hasUserRated(this.id));
    if (!isAnswered) return isAnswered;
    const isFirst = this.#isVisitNew;
    this.#isVisitNew = false;
    if (rating.hasUserRatedGroup) return rating.userRating !== undefined || rating.getUserRating(this.id);
    if (isFirst && this.isInGroupByOneMonth) rating.set('isDue', true);
    return true;
  }

  get isUserOwned(): boolean {
    return this.userStatus === 'owner';
  }
  /** What stays of a deleted account has no name. */
  get isAdminGone(): boolean {
    const { id, name, surname } = this.adminDetails;
    return Boolean(id) && !name && !surname;
  }
  get isUserNotJoined(): boolean {
    return this.userStatus === 'visitor';
  }
  /** Was never in the group, or is no longer: the way in begins with the first step. */
  get isUserOutside(): boolean {
    return this.userStatus === 'visitor' || this.userStatus === 'ended';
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
  /** Asked to be let in, wherever that has led. */
  get hasUserAsked(): boolean {
    return this.isUserPending || this.isUserAccepted || this.isUserConfirm || this.isUserJoined;
  }
  get isUserJoined(): boolean {
    return isJoined(this.userStatus);
  }
  get isUserSuspended(): boolean {
    return this.userStatus === 'suspended';
  }
  get isUserJoinedOrSuspended(): boolean {
    return isJoinedOrSuspended(this.userStatus);
  }
  /** Offered to features. */
  get isUserOldJoinerCanEnter(): boolean {
    return this.exJoiner && this.isUserNotJoined;
  }
  /** The next payment is not the first one. */
  get isRenew(): boolean {
    return this.exJoiner || this.isUserJoinedOrSuspended || this.userStatus === 'ended';
  }

  get isActive(): boolean {
    return statusRules(this.post.status).takesRequests;
  }
  get isSuspended(): boolean {
    return this.post.status === 'suspended';
  }
  get isClosed(): boolean {
    return statusRules(this.post.status).isClosed;
  }
  get isFull(): boolean {
    return this.post.freeSlots === 0;
  }
  get isInReview(): boolean {
    return isInReview(this.post);
  }
  /** The service has said what a share costs. */
  get hasPrice(): boolean {
    return this.post.priceWithFee !== undefined;
  }
  /**
   * No further share can be paid: the group isn't open yet or is closed, others have taken the last slot, or nobody knows
   * the price.
   */
  get isShut(): boolean {
    const hasPlace = this.isUserJoinedOrSuspended || this.isUserConfirm;
    return this.isClosed || !this.hasPrice || ((this.isFull || this.isInReview) && !hasPlace);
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
}
