import dayjs from 'dayjs';
import { when } from 'mobx';
import { address, withQuery } from '@/lib/address';
import type { Money, MoneyLike } from '@/lib/Money';
import { type ErrorValue, isError } from '@/services/AppError';
import { networkClient, retentionClient } from '@/services/clients';
import { fetchBilling } from '@/services/fetchers';
import type { ServicePlan, SharingService } from '@/services/groups/catalogue';
import type { SecretType } from '@/services/groups/Group';
import { PromoTag, type PromoToken } from '@/services/groups/PromoToken';
import { priceShare, waivesFee } from '@/services/groups/promoPricing';
import { laterSettings } from '@/services/laterSettings';
import { Movements } from '@/services/movements/Movements';
import type { StoreFeature } from '@/services/records';
import { remoteSettings } from '@/services/remoteSettings';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { FeedStore } from '../FeedStore';
import { fetchGroup, fetchPromoTokens } from './fetchGroup';
import { GroupPart } from './GroupPart';

/** What an owner gets for a group under the free-forever promotion. */
interface FreeForEverPromo {
  amount?: MoneyLike | null;
  bannerStatus?: string | null;
  status?: string | null;
  promoTag?: string | null;
  /** Left while the group is full, reached while it isn't. */
  days?: number | null;
  /** For so many months. */
  redeemCounter?: number | null;
  userPromotionId?: number;
  termsLink?: string | null;
}

/** Somebody whom the service proposes for a group. */
interface SuggestedPerson {
  id: number;
  name: string;
  surname: string;
  image?: string | null;
}

/** The services' own pages, as the operator has set them. */
const homePages = remoteSettings.json<Record<string, string>>(laterSettings, 'SERVICE_PAGES', {});

/** Who has to wait longer for the price pays later. */
const PATIENCE_MS = 10_000;
/** What is on its way for longer never ends. */
const LONGEST_PAYMENT_MS = 300_000;

const isPaymentOpen = () =>
  Movements.onTheirWay('share').some(({ since }) => Date.now() - since < LONGEST_PAYMENT_MS);

/** What is taken off the user's payments of the open group, its owner's promotion, and the plans that it may have. */
export class GroupPromotions extends GroupPart {
  /** What lowers the user's next payment. Undefined while nobody knows: a price would be wrong. */
  promoTokens: PromoToken[] | undefined;
  promo: { free4Ever?: FreeForEverPromo } = {};
  plans: ServicePlan[] = [];
  suggestions: { joiner?: SuggestedPerson[]; admin?: SuggestedPerson[] } = {};

  /** What lowers the user's next payment. */
  async getPromoTokens(): Promise<PromoToken[] | ErrorValue> {
    const { post, userStatus, exJoiner, isLoggedUserRenewable, promoTokensReservationId } = this.group;
    const { priceWithFee, fee, frequency } = post;
    if (!priceWithFee || !fee || !frequency) return [];
    return fetchPromoTokens({
      details: { priceWithFee, fee, frequency },
      status: userStatus,
      exJoiner,
      isRenewable: isLoggedUserRenewable,
      reservationId: promoTokensReservationId,
    });
  }

  loadPromoTokens(): Promise<boolean | undefined> {
    const take = (tokens: PromoToken[]) => {
      this.promoTokens = tokens;
    };
    // Without an answer the full price is as much as anybody will pay.
    return this.ask('promoTokens', this.getPromoTokens(), take, () => take([]));
  }

  /** What the next payment comes to, asked anew. Raises when nobody can say. */
  async askTotal(): Promise<Money> {
    const [reply, tokens, features] = await Promise.all([
      fetchGroup(this.group.id),
      this.getPromoTokens(),
      fetchBilling<StoreFeature[]>('/store/getUserFeatures'),
    ]);
    if (isError(reply)) throw reply;
    if (isError(tokens)) throw tokens;
    // Another payment that is on its way may take those that aren't kept for this one.
    if (tokens.length > 0 && !this.group.promoTokensReservationId && isPaymentOpen()) {
      await when(() => !isPaymentOpen(), { timeout: PATIENCE_MS });
      return this.askTotal();
    }
    const { priceWithFee: monthlyPrice, fee: feePrice, frequency } = reply.details;
    const price = { monthlyPrice, feePrice, frequency };
    return priceShare(price, tokens, waivesFee(features), this.group.isRenew).total;
  }

  /** Only the owner has one. Without an answer, what was known of it goes on. */
  async getPromo(sharingPostId: number | string, adminId: number): Promise<boolean> {
    if (adminId !== UserStore.user.id) return false;
    const path = withQuery('promo/get_post_promo', {
      sharing_post_id: sharingPostId,
      promo_tag: PromoTag.FREE_FOREVER,
    });
    await this.ask('promo', retentionClient.get<FreeForEverPromo | null>(path), (promo) => {
      this.promo = Object.keys(promo ?? {}).length > 0 ? { free4Ever: promo ?? {} } : {};
    });
    return Boolean(this.f4e);
  }

  async redeemF4E(): Promise<boolean> {
    const { userPromotionId, status } = this.promo.free4Ever ?? {};
    const credit = { user_promotion_id: userPromotionId };
    const reply = await retentionClient.post('promo/apply_promo_credit', credit);
    // It goes on to its next stage once it is redeemed, whatever became of the answer.
    await this.refreshPromo();
    if (isError(reply) && this.promo.free4Ever?.status === status)
      return ToastStore.error('F4EPostBanner.redeem');
    ToastStore.success('F4EPostBanner.redeem');
    return true;
  }

  /** True once it is gone, whatever became of the answer. */
  async hideF4eBanner(): Promise<boolean> {
    await retentionClient.post(address`promo/hideBanner/${this.group.post.id ?? ''}`, {});
    await this.refreshPromo();
    return !this.f4e;
  }

  private refreshPromo(): Promise<boolean> {
    return this.getPromo(this.group.id, this.group.adminDetails.id ?? 0);
  }

  getSuggestionsJoiner(): Promise<boolean> {
    return this.getSuggestions('joiner');
  }

  getSuggestionsAdmin(): Promise<boolean> {
    return this.getSuggestions('admin');
  }

  private async getSuggestions(kind: 'joiner' | 'admin'): Promise<boolean> {
    const { id } = this.group;
    if (!id) return false;
    const path = withQuery(address`/suggested/${id}`, { byAdmin: kind === 'admin' });
    const answer = networkClient.get<Record<string, SuggestedPerson>>(path);
    const isThere = await this.ask(`suggestions ${kind}`, answer, (people) => {
      this.suggestions[kind] = Object.values(people ?? {});
    });
    return isThere === true;
  }

  getActivableServicePlans(tag: string, onlyActivable: boolean): Promise<boolean | undefined> {
    const path = withQuery('sharingServices/plans', { tag, onlyActivable });
    return this.ask('plans', networkClient.get<Record<string, ServicePlan>>(path), (plans) => {
      this.plans = Object.values(plans ?? {});
    });
  }

  get f4e(): FreeForEverPromo | false {
    return this.promo.free4Ever ?? false;
  }

  /**
   * The user's promotion counts here unless a request to another group has used it. Undefined until the service has said
   * whether there is one.
   */
  get isPromoAppliable(): boolean | undefined {
    const canStillPay = ['visitor', 'inside', 'pending'].includes(this.group.userStatus);
    const usedFor = UserStore.user.promoToUse?.sharingRequest?.sharingPostId;
    const isFree = !UserStore.hasSentRequestWithPromoToken || Number(usedFor) === Number(this.group.id);
    return canStillPay && isFree && UserStore.hasPromoToken;
  }

  get hasNeverRenewed(): boolean {
    const firstRenewal = dayjs(this.group.loggedUser.joinerSince).add(1, 'month');
    return dayjs(this.group.expiration.expiredDate).diff(firstRenewal, 'day') <= 0;
  }

  get daysToRenewal(): number {
    return Math.ceil(dayjs(this.group.expiration.expiredDate).diff(dayjs(), 'day', true));
  }

  /** The group's service in the catalogue, or an empty record. */
  get _service(): Partial<SharingService> {
    return FeedStore.services.find(({ id }) => id === this.group.post.serviceGroupId) ?? {};
  }

  get currentService(): Partial<SharingService> & { secretsAllowed?: SecretType[] } {
    const service = this._service;
    return service.id ? { ...service, secretsAllowed: Object.values(service.secretsAllowed ?? {}) } : {};
  }

  /** Kinds of log-in data that the group may share. */
  get activeVaultletTypes(): SecretType[] {
    return this.currentService.secretsAllowed ?? [];
  }

  get isCustom(): boolean {
    return this._service.tag === 'custom';
  }

  /** Undefined while the catalogue isn't there. */
  get isServiceSubscribable(): boolean | undefined {
    return FeedStore.status.services === 'SUCCESS' ? this._service.subscribable === true : undefined;
  }

  /** Where the service itself is at home. */
  get link(): string {
    return homePages[this.group.post.serviceTag ?? ''] ?? '';
  }
}
