import { BaseStore, createStore } from '@/lib/BaseStore';
import { withQuery } from '@/lib/urls';
import { retentionClient } from '@/services/clients';
import {
  type CrossSelling,
  type FreeMonths,
  PromoTag,
  type PromoToken,
  readTokens,
} from '@/services/groups/PromoToken';
import { cacheForHooks } from '@/services/sharedCache';
import { UserRecord } from './UserRecord';

/**
 * Discounts of the user. A failed request keeps the previous ones, so that a promised discount doesn't
 * disappear with the connection.
 */
export const UserPromotions = createStore(
  class UserPromotions extends BaseStore {
    /** Resolves to false when a request failed. */
    async getPromos(): Promise<boolean> {
      const results = await Promise.all([this.getDiscounts(), this.getFreeMonths()]);
      return !results.includes(false);
    }

    /** Reloads the discounts that requests, payments or notifications may have changed. */
    async getDiscounts(): Promise<boolean> {
      const results = await Promise.all([
        this.fetchPromoToken(),
        this.getPromoTokenToUseForFirstPaymentV2(),
        this.getPromoTokenToUseForRenewV2(),
        this.getCrossSelling(),
      ]);
      return !results.includes(false);
    }

    async getPromoTokenToUse(): Promise<boolean | undefined> {
      return (await this.fetchPromoToken()) && this.hasPromoToken;
    }

    private fetchPromoToken(): Promise<boolean | undefined> {
      const path = '/hasPromoTokenToUse';
      return this.trackRequest('promoToUse', retentionClient.get<PromoToken | null>(path), (token) => {
        UserRecord.user.promoToUse = token?.active === true ? token : { amount: {} };
        cacheForHooks(path, token, this.fetchPromoToken);
      });
    }

    getPromoTokenToUseForFirstPaymentV2(): Promise<boolean | undefined> {
      return this.getTokens('/tokens/getPromoTokensForFirstPayment', 'promoToUseForFirstPayment');
    }

    getPromoTokenToUseForRenewV2(): Promise<boolean | undefined> {
      return this.getTokens('/tokens/getPromoTokensForRenew', 'promoToUseForRenew');
    }

    private getTokens(
      path: string,
      field: 'promoToUseForFirstPayment' | 'promoToUseForRenew',
    ): Promise<boolean | undefined> {
      return this.trackRequest(field, retentionClient.get<PromoToken[] | null>(path), (response) => {
        const tokens = readTokens(response);
        UserRecord.user[field] = tokens;
        cacheForHooks(path, tokens, () => this.getTokens(path, field));
      });
    }

    getCrossSelling(): Promise<boolean | undefined> {
      const path = 'cross_selling_promo/hasCrossSellingPromoInPending';
      return this.trackRequest(
        'crossSelling',
        retentionClient.get<CrossSelling | null>(path),
        (crossSelling) => {
          UserRecord.user.crossSelling = crossSelling ?? {};
        },
      );
    }

    getFreeMonths(): Promise<boolean | undefined> {
      const path = withQuery('promo/get_user_promo', { promo_tag: PromoTag.FREE_MONTHS });
      return this.trackRequest('freeMonths', retentionClient.get<FreeMonths | null>(path), (promotion) => {
        UserRecord.user.f4e = promotion ?? {};
      });
    }

    private get promoTag(): string | undefined {
      return UserRecord.user.promoToUse?.promoTag;
    }

    /** Undefined until loaded. */
    get hasPromoToken(): boolean | undefined {
      const { promoToUse } = UserRecord.user;
      return promoToUse ? Boolean(promoToUse.active) : undefined;
    }

    /** Discounts on the next payments, as far as they are loaded. */
    get getPromoToUseV2(): PromoToken[] {
      const { promoToUseForFirstPayment, promoToUseForRenew } = UserRecord.user;
      return [...(promoToUseForFirstPayment ?? []), ...(promoToUseForRenew ?? [])];
    }

    /** Offered to features. */
    get hasPriceBasedPromo(): boolean {
      return Boolean(this.promoTag) && !this.hasRefundedFeePromo && !this.isCrossSellingPending;
    }

    /** Offered to features. */
    get hasReferralPromo(): boolean {
      return this.promoTag === PromoTag.VIRAL_LOOP;
    }

    get hasRefundedFeePromo(): boolean {
      return this.promoTag === PromoTag.REFUND_TOKEN;
    }

    get hasBlackFridayPromo(): boolean {
      return this.promoTag === PromoTag.BLACK_FRIDAY && !this.isCrossSellingPending;
    }

    /** Offered to features. */
    get canUseHotSpotPromo(): boolean {
      return this.hasBlackFridayPromo;
    }

    get hasSentRequestWithPromoToken(): boolean {
      return Boolean(this.hasPromoToken && UserRecord.user.promoToUse?.sharingRequest);
    }

    /** Offered to features. */
    get canInviteForChristmas(): boolean {
      const isInBritain = UserRecord.user.marketCountry === 'GB';
      return !this.hasBlackFridayPromo && !this.isCrossSellingPending && !isInBritain;
    }

    get isCrossSellingActive(): boolean {
      return this.promoTag === PromoTag.CROSS_SELLING;
    }

    get isCrossSellingPending(): boolean {
      const { promoTag, status } = UserRecord.user.crossSelling ?? {};
      return promoTag === PromoTag.CROSS_SELLING && status === 'PENDING';
    }

    get isCrossSellingVisible(): boolean {
      return (this.isCrossSellingActive && !this.hasSentRequestWithPromoToken) || this.isCrossSellingPending;
    }

    /** Undefined until loaded. */
    get canStartFreeMonths(): boolean | undefined {
      const { f4e } = UserRecord.user;
      return f4e && Boolean(f4e.activable);
    }
  },
);
