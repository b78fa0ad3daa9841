import { when } from 'mobx';
import { inCents, type Money, type MoneyLike } from '@/lib/Money';
import { urlPath } from '@/lib/urls';
import { withTimeout } from '@/lib/withTimeout';
import { AppError, type ErrorValue, isError, toResult } from '@/services/AppError';
import { retentionClient } from '@/services/clients';
import { fetchBilling } from '@/services/fetchers';
import { PromoTag, type PromoToken, readTokens } from '@/services/groups/PromoToken';
import { isAmountToken, priceShare, waivesFee } from '@/services/groups/promoPricing';
import { PendingTransactions } from '@/services/pendingTransactions/PendingTransactions';
import type { StoreFeature } from '@/services/records';
import { UserStore } from '@/stores/UserStore';
import { fetchGroup } from './fetchGroup';
import { GroupPart } from './GroupPart';

/** How long a payment waits for another one that may use the same discounts. After that, it fails. */
const OTHER_PAYMENT_TIMEOUT_MS = 10_000;
/** Older payments count as stuck and are ignored. */
const LONGEST_PAYMENT_MS = 300_000;

const timeoutError = AppError.create();

const isPaymentOpen = () =>
  PendingTransactions.inProgress('share').some(({ since }) => Date.now() - since < LONGEST_PAYMENT_MS);

export class Discounts extends GroupPart {
  /** Undefined until loaded. No price is shown before that, as it could be too high. */
  promoTokens: PromoToken[] | undefined;

  /**
   * Fetches the discounts on the user's next payment. Users who have nothing to pay get an empty list without
   * a request.
   */
  async getPromoTokens(): Promise<PromoToken[] | ErrorValue> {
    const { post, userStatus, exJoiner, isLoggedUserRenewable, promoTokensReservationId } = this.group;
    const { priceWithFee, fee, frequency } = post;
    if (!priceWithFee || !fee || !frequency) return [];
    const price = { totalAmount: priceWithFee, fee, frequency: frequency.toUpperCase() };
    const isFirst = !exJoiner && ['visitor', 'pending', 'inside'].includes(userStatus);
    const isRenewal =
      exJoiner || isLoggedUserRenewable || ['joiner', 'suspended', 'ended'].includes(userStatus);

    let request: Promise<Record<string, PromoToken> | ErrorValue>;
    // Discounts that the service reserves for this payment.
    if (promoTokensReservationId)
      request = retentionClient.get(urlPath`/tokens/users/reserved/${promoTokensReservationId}`);
    else if (userStatus === 'owner' || !(isFirst || isRenewal)) return [];
    else request = retentionClient.post(isFirst ? '/tokens/payment' : '/tokens/renew', price);
    const tokens = await request;
    return isError(tokens) ? tokens : readTokens(tokens);
  }

  loadPromoTokens(): Promise<boolean | undefined> {
    const setPromoTokens = (tokens: PromoToken[]) => {
      this.promoTokens = tokens;
    };
    // Falls back to the full price, as no payment costs more.
    const loading = this.trackRequest('promoTokens', this.getPromoTokens(), setPromoTokens, () =>
      setPromoTokens([]),
    );
    void withTimeout(when(() => this.promoTokens !== undefined)).then(this.showFullPrice);
    return loading;
  }

  private showFullPrice() {
    this.promoTokens ??= [];
  }

  /**
   * Fetches the current total of the next payment. Rejects if the price can't be loaded, or if the total
   * exceeds `agreedTotal` and the discounts couldn't be loaded.
   */
  async fetchTotal(agreedTotal: MoneyLike): Promise<Money> {
    // A payment that ends during these requests may use up discounts that the responses still contain.
    const wasPaymentOpen = isPaymentOpen();
    const fullPrice = this.group.post.priceWithFee ?? agreedTotal;
    // If the agreed price includes discounts, they are required, so there is no timeout.
    const withTimeoutIfOptional = <Result>(request: Promise<Result>): Promise<Result | undefined> =>
      inCents(agreedTotal) < inCents(fullPrice) ? request : withTimeout(request);
    const [response, tokens = timeoutError, [failure, features] = [timeoutError, undefined]] =
      await Promise.all([
        fetchGroup(this.group.id),
        withTimeoutIfOptional(this.getPromoTokens()),
        withTimeoutIfOptional(toResult(fetchBilling<StoreFeature[]>('/store/getUserFeatures'))),
      ]);
    if (isError(response)) throw response;
    const discounts = isError(tokens) ? [] : tokens;
    // Wait for the other payment, which may use up these discounts unless they are reserved for this one.
    if (discounts.length > 0 && !this.group.promoTokensReservationId && (wasPaymentOpen || isPaymentOpen())) {
      await when(() => !isPaymentOpen(), { timeout: OTHER_PAYMENT_TIMEOUT_MS });
      return this.fetchTotal(agreedTotal);
    }
    const { priceWithFee: monthlyPrice, fee: feePrice, frequency } = response.details;
    if (!monthlyPrice || !feePrice) throw AppError.create();
    const price = { monthlyPrice, feePrice, frequency };
    const { total } = priceShare(price, discounts, waivesFee(features), this.group.isRenew);
    const discountsError = isError(tokens) ? tokens : failure;
    // Missing discounts only matter if the total exceeds the agreed price.
    if (discountsError && inCents(total) > inCents(agreedTotal)) throw discountsError;
    return total;
  }

  /**
   * True if the user's promotion applies to this group, i.e. no request to another group has used it.
   * Undefined until the promotions are loaded.
   */
  get isPromoAppliable(): boolean | undefined {
    const canStillPay = ['visitor', 'inside', 'pending'].includes(this.group.userStatus);
    const promoGroupId = UserStore.user.promoToUse?.sharingRequest?.sharingPostId;
    const isPromoAvailable =
      !UserStore.hasSentRequestWithPromoToken || Number(promoGroupId) === Number(this.group.id);
    return canStillPay && isPromoAvailable && UserStore.hasPromoToken;
  }

  /**
   * False if no payment here unlocks the second group at a reduced price, as the offer is about another group
   * or this one is full or closed. Also false if another discount, reserved for this group, takes the place
   * of that price.
   */
  get concernsSecondGroupOffer(): boolean {
    const { id } = this.group.post;
    const { sharingPostId = id } = UserStore.user.crossSelling ?? {};
    if (!UserStore.isCrossSellingActive) return sharingPostId === id && !this.group.isShut;
    const discount = this.promoTokens?.find(isAmountToken);
    return (discount?.promoTag ?? PromoTag.CROSS_SELLING) === PromoTag.CROSS_SELLING;
  }
}
