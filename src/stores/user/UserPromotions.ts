import { withQuery } from '@/lib/address';
import { Money, type MoneyLike } from '@/lib/Money';
import { isError } from '@/services/AppError';
import { retentionClient } from '@/services/clients';
import { type CrossSelling, type FreeForever, PromoTag, type PromoToken } from '@/services/groups/PromoToken';
import { latestOnly } from '@/services/latest';
import { UserRecords } from './UserRecords';

/** Steps on the way to a free-for-you promotion. What a report doesn't name has not happened. */
const freeForYouSteps = {
  promoBannerShowed: false,
  clickedOnPromoBanner: false,
  clickedOnActivatePromo: false,
  verifyEmailShowed: false,
  clickedOnVerifyEmail: false,
  verifyCellphoneShowed: false,
  cellphoneVerified: false,
  firstMessageShowed: false,
  firstMessageWritten: false,
  vaultletShowed: false,
  vaultletFilled: false,
  groupCreated: false,
};

interface FreeForYouOffer {
  isActivable: boolean;
  redeemCount: number;
  amount: MoneyLike;
}

const latestOffer = latestOnly();

/** What the user can save on a payment, as the promotions service knows it. */
export class UserPromotions extends UserRecords {
  /** Whether the service last asked about has a free-for-you promotion; null when there was no answer. */
  canActivateFreeForYou!: boolean | null;
  f4uRedeemCount!: number | null;
  f4uAmount!: MoneyLike | null;
  f4eRedeemCount!: number | null;

  override factory() {
    super.factory();
    this.canActivateFreeForYou = false;
    this.f4uRedeemCount = null;
    this.f4uAmount = null;
    this.f4eRedeemCount = null;
  }

  async getPromos(): Promise<void> {
    await Promise.all([
      this.getPromoTokenToUse(),
      this.getPromoTokenToUseForFirstPaymentV2(),
      this.getPromoTokenToUseForRenewV2(),
      this.getCrossSelling(),
      this.getFree4Ever(),
    ]);
  }

  getPromoTokenToUse(): Promise<boolean> {
    const answer = retentionClient.get<PromoToken | null>('/hasPromoTokenToUse');
    return this.receive(answer, (token) => {
      const isUsable = !isError(token) && token?.active === true;
      this.user.promoToUse = isUsable ? token : { amount: {} };
      return isUsable;
    });
  }

  getPromoTokenToUseForFirstPaymentV2(): Promise<boolean> {
    return this.getTokens('/tokens/getPromoTokensForFirstPayment', 'promoToUseForFirstPayment');
  }

  getPromoTokenToUseForRenewV2(): Promise<boolean> {
    return this.getTokens('/tokens/getPromoTokensForRenew', 'promoToUseForRenew');
  }

  private getTokens(path: string, field: 'promoToUseForFirstPayment' | 'promoToUseForRenew') {
    return this.receive(retentionClient.get<PromoToken[]>(path), (tokens) => {
      this.user[field] = isError(tokens) ? [] : Object.values(tokens ?? []);
      return !isError(tokens);
    });
  }

  getCrossSelling(): Promise<boolean> {
    const path = 'cross_selling_promo/hasCrossSellingPromoInPending';
    return this.receive(retentionClient.get<CrossSelling>(path), (crossSelling) => {
      this.user.crossSelling = isError(crossSelling) ? {} : crossSelling;
      return !isError(crossSelling);
    });
  }

  getFree4Ever(): Promise<boolean> {
    const path = 'promo/get_user_promo?promo_tag=free_4_ever';
    return this.receive(retentionClient.get<FreeForever>(path), (promotion) => {
      this.user.f4e = isError(promotion) ? {} : promotion;
      return !isError(promotion);
    });
  }

  getCanActivateFreeForYou(serviceId: number, numberOfPosts: number): Promise<boolean> {
    const path = withQuery('promo/isFree4everActivable', { serviceId, numberOfPosts });
    const answer = retentionClient.get<FreeForYouOffer>(path);
    return this.receive(
      answer,
      (offer) => {
        if (isError(offer)) {
          this.canActivateFreeForYou = null;
          return false;
        }
        this.canActivateFreeForYou = offer.isActivable;
        this.f4uRedeemCount = offer.redeemCount;
        this.f4uAmount = offer.amount;
        return true;
      },
      latestOffer,
    );
  }

  /** Forgets the free-for-you promotion, also one that is still being asked for. */
  clear() {
    latestOffer.cancel();
    this.canActivateFreeForYou = false;
  }

  async sendUserTrackedDataF4U(
    serviceId: number,
    serviceGroupTag: string,
    steps: Partial<typeof freeForYouSteps>,
  ): Promise<true> {
    const report = { userId: this.user.id, serviceId, serviceGroupTag, ...freeForYouSteps, ...steps };
    await retentionClient.post('promo/saveTracking', report);
    return true;
  }

  private get promoTag(): string | undefined {
    return this.user.promoToUse?.promoTag;
  }

  get hasPromoToken(): boolean {
    return Boolean(this.user.promoToUse?.active);
  }

  get getPromoToUseV2(): PromoToken[] {
    const { promoToUseForFirstPayment, promoToUseForRenew } = this.user;
    return [...(promoToUseForFirstPayment ?? []), ...(promoToUseForRenew ?? [])];
  }

  get hasPriceBasedPromo(): boolean {
    return Boolean(this.promoTag) && !this.hasRefundedFeePromo && !this.isCrossSellingPending;
  }

  get hasReferralPromo(): boolean {
    return this.promoTag === PromoTag.VIRAL_LOOP;
  }

  get hasRefundedFeePromo(): boolean {
    return this.promoTag === PromoTag.REFUND_TOKEN;
  }

  get hasBlackFridayPromo(): boolean {
    return this.promoTag === PromoTag.BLACK_FRIDAY && !this.isCrossSellingPending;
  }

  get canUseHotSpotPromo(): boolean {
    return this.hasBlackFridayPromo;
  }

  get hotSpotPromoPrice(): Money {
    return Money.of(0.99, 'EUR');
  }

  get hasSentRequestWithPromoToken(): boolean {
    return this.hasPromoToken && Boolean(this.user.promoToUse?.sharingRequest);
  }

  get canInviteForChristmas(): boolean {
    return !this.hasBlackFridayPromo && !this.isCrossSellingPending && this.user.marketCountry !== 'GB';
  }

  get isCrossSellingActive(): boolean {
    return this.promoTag === PromoTag.CROSS_SELLING;
  }

  get isCrossSellingPending(): boolean {
    const { promoTag, status } = this.user.crossSelling ?? {};
    return promoTag === PromoTag.CROSS_SELLING && status === 'PENDING';
  }

  get isCrossSellingVisible(): boolean {
    return (this.isCrossSellingActive && !this.hasSentRequestWithPromoToken) || this.isCrossSellingPending;
  }

  get isFree4EverActivable(): boolean {
    return Boolean(this.user.f4e?.activable);
  }

  get isFreeForYouActivable(): boolean {
    return Boolean(this.canActivateFreeForYou);
  }

  get _f4uRedeemCount(): number | null {
    return this.f4uRedeemCount;
  }

  get _f4uAmount(): MoneyLike | null {
    return this.f4uAmount;
  }
}
