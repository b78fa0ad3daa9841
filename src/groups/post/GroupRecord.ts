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

/** Reloads within this time are merged into one request. */
const BURST_MS = 500;

/** Within this time after a request, the group counts as up to date. */
const FRESH_MS = 2000;

/** How long the group waits for the data of the banners above it. */
const BANNER_TIMEOUT_MS = 1000;

/** `pending_payment`: a member who has to pay for the next period manually. */
const isJoined = (status: MembershipStatus | ''): boolean =>
  status === 'joiner' || status === 'pending_payment';
const isJoinedOrSuspended = (status: MembershipStatus | ''): boolean =>
  isJoined(status) || status === 'suspended';

/** The owner is the first of the members, but has no membership data. */
export type Joiner = PostMember | (PostAdmin & Partial<PostMember>);

/** Details and members of the group, and the user's own status in it. */
export class GroupRecord extends GroupPart {
  id: GroupId | '';
  status: LoadStatus = 'PENDING';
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
  /** End of the user's paid period. */
  expiration: { expiredDate?: string | null } = {};

  readonly #onReload: () => void;
  #stopLoadingExtras = () => {};
  #stopLoadingPayment = () => {};
  #requestedAt = Number.NEGATIVE_INFINITY;
  /** Membership data when the rest of the page was last loaded. Undefined if the rest has to be reloaded. */
  #membershipKey: string | undefined;
  /** False once this visit has checked whether to open the rating dialog. */
  #isVisitNew = true;

  constructor(group: () => OpenGroup, id: GroupId | '', onReload: () => void) {
    super(group);
    this.id = id;
    this.#onReload = onReload;
  }

  /**
   * Loads the group and everything else that its page shows. Resolves to true on success. After a failure,
   * the former data stays.
   */
  load(): Promise<boolean | undefined> {
    this.#membershipKey = undefined;
    return this.check();
  }

  /**
   * Loads only the group's record, e.g. before a dialog opens. The rest of the page is only reloaded if the
   * user's membership has changed.
   */
  async check(): Promise<boolean | undefined> {
    if (!this.id) {
      this.status = 'ERROR';
      return undefined;
    }
    return this.#check();
  }

  #check = latestResponse(() => {
    this.#requestedAt = performance.now();
    const setFailure = (failure: Error) => {
      this.failure = failure;
    };
    return this.trackRequest('status', this.fetch(this.id), (response) => this.take(response), setFailure);
  });

  /** Loads the group, and the data of the banners above it. Banners that appear later would move the page. */
  private async fetch(id: GroupId): Promise<SharingPostDetail | ErrorValue> {
    const { rating, promo, getPromo } = this.group;
    const isNew = !this.post.id;
    // To save time, request the rating before the record shows whether the user can rate at all.
    const ratingRequest = isNew && rating.hasUserRated(id);
    const response = await fetchGroup(id);
    if (isError(response)) return response;
    const { admin, me } = response;
    const bannerRequests: unknown[] = [isJoinedOrSuspended(me.status) && ratingRequest];
    if (me.status === 'owner') {
      if (isNew || promo.freeMonths) bannerRequests.push(getPromo(id, admin.id));
      if (!this.#membershipKey) bannerRequests.push(NotificationStore.renewAllRequests());
    }
    await withTimeout(Promise.all(bannerRequests), BANNER_TIMEOUT_MS);
    return response;
  }

  /** Reloads the group after a change. */
  reload = debounce(() => {
    this.#onReload();
    return this.check();
  }, BURST_MS);

  /** True if the group was requested a moment ago, so that another request is unnecessary. */
  get isFresh(): boolean {
    return this.status !== 'ERROR' && performance.now() - this.#requestedAt < FRESH_MS;
  }

  private take({ details, admin, me, members, promoTokensReservationId }: SharingPostDetail) {
    // If the response has no price, the former one stays. It is checked again before a payment.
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
    // The record doesn't include a pending payment.
    this.userStatus = me.status === 'inside' && this.group.isBeingPaid ? 'request_submitted' : me.status;
    this.userInvited = me.invited;
    FeedStore.set(`invitedTo.${this.id}`, me.invited);
    this.wasInvited = me.wasInvited;
    this.exJoiner = me.exJoiner ?? false;
    const { adminIsOnline } = this.adminDetails;
    this.adminDetails = { ...admin, adminIsOnline: me.status === 'owner' || adminIsOnline };
    this.promoTokensReservationId = promoTokensReservationId;
    this.expiration = { expiredDate: this.loggedUser.expiredAt ?? null };
    this.group.mergeSettings(details);
    this.#stopLoadingPayment();
    this.#stopLoadingPayment = loadWithRetry(
      this.group.getPayRequestStatus,
      // The record doesn't include the status of a refund.
      async () => !this.isUserJoined || this.group.getSharingPostUserDetails(),
    );
    const { expired, expiredAt, renewable } = this.loggedUser;
    const share = [expired, expiredAt, renewable, details.priceWithFee, promoTokensReservationId];
    const membershipKey = JSON.stringify([me, share]);
    if (membershipKey === this.#membershipKey) return;
    this.#membershipKey = membershipKey;
    this.loadExtras(admin.id);
  }

  /** Loads data that the page doesn't wait for. */
  private loadExtras(adminId: number) {
    const { group } = this;
    this.#stopLoadingExtras();
    this.#stopLoadingExtras = loadWithRetry(
      FeedStore.loadServices,
      group.loadPromoTokens,
      async () => group.plans.length > 0 || group.getActivableServicePlans(this.post.groupTag ?? '', false),
      () => (this.isUserOwned ? NotificationStore.getAllRequests() : this.loadOwnerPresence(adminId)),
      async () => !this.isUserJoinedOrSuspended || this.loadRating(),
    );
  }

  private async loadOwnerPresence(adminId: number): Promise<boolean | undefined> {
    const isLoaded = await this.trackRequest(
      'adminIsOnline',
      NotificationStore.isAdminOnline(adminId),
      (isOnline) => {
        this.adminDetails.adminIsOnline = isOnline;
      },
    );
    return isLoaded && this.adminDetails.adminIsOnline !== undefined;
  }

  /** Opens the rating dialog once per visit for members of more than a month who haven't rated yet. */
  private async loadRating(): Promise<boolean | undefined> {
    const { rating } = this.group;
    const isLoaded = rating.hasUserRatedGroup !== undefined || (await rating.hasUserRated(this.id));
    if (!isLoaded) return isLoaded;
    const isNewVisit = this.#isVisitNew;
    this.#isVisitNew = false;
    if (rating.hasUserRatedGroup) return rating.userRating !== undefined || rating.getUserRating(this.id);
    if (isNewVisit && this.isInGroupByOneMonth) rating.set('isDue', true);
    return true;
  }

  get isUserOwned(): boolean {
    return this.userStatus === 'owner';
  }
  /** Deleted accounts have no name. */
  get isAdminGone(): boolean {
    const { id, name, surname } = this.adminDetails;
    return Boolean(id) && !name && !surname;
  }
  get isUserNotJoined(): boolean {
    return this.userStatus === 'visitor';
  }
  /** Has never been a member, or isn't one any more. */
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
  /** Has requested to join, even if the request was accepted or the user is a member already. */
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
  get hasPrice(): boolean {
    return this.post.priceWithFee !== undefined;
  }
  /**
   * No payment is possible: the group is closed, its price is unknown, or it has no slot for this user
   * because it is full or in review.
   */
  get isShut(): boolean {
    const hasSlot = this.isUserJoinedOrSuspended || this.isUserConfirm;
    return this.isClosed || !this.hasPrice || ((this.isFull || this.isInReview) && !hasSlot);
  }
  get isExperience(): boolean {
    return isExperienceId(this.post.id ?? '');
  }

  /** The signed-in user's entry among the members, or an empty object. */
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
