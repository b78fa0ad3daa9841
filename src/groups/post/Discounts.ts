import { when } from 'mobx';
import { address } from '@/lib/address';
import { inCents, type Money, type MoneyLike } from '@/lib/Money';
import { withTimeout } from '@/lib/withTimeout';
import { AppError, type ErrorValue, isError, toResult } from '@/services/AppError';
import { retentionClient } from '@/services/clients';
import { fetchBilling } from '@/services/fetchers';
import { type PromoToken, readTokens } from '@/services/groups/PromoToken';
import { priceShare, waivesFee } from '@/services/groups/promoPricing';
import { PendingTransactions } from '@/services/pendingTransactions/PendingTransactions';
import type { StoreFeature } from '@/services/records';
import { UserStore } from '@/stores/UserStore';
import { fetchGroup } from './fetchGroup';
import { GroupPart } from './GroupPart';

/** Who has to wait longer for the price pays later. */
const PATIENCE_MS = 10_000;
/** What is on its way for longer never ends. */
const LONGEST_PAYMENT_MS = 300_000;

const late = AppError.create();

const isPaymentOpen = () =>
  PendingTransactions.inProgress('share').some(({ since }) => Date.now() - since < LONGEST_PAYMENT_MS);

/** What is taken off the user's payments of the open group. */
export class Discounts extends GroupPart {
  /** What lowers the user's next payment. Undefined while nobody knows: a price would be wrong. */
  promoTokens: PromoToken[] | undefined;

  /** What lowers the user's next payment, as the service reckons. Most people have none to ask for. */
  async getPromoTokens(): Promise<PromoToken[] | ErrorValue> {
    const { post, userStatus, exJoiner, isLoggedUserRenewable, promoTokensReservationId } = this.group;
    const { priceWithFee, fee, frequency } = post;
    if (!priceWithFee || !fee || !frequency) return [];
    const price = { totalAmount: priceWithFee, fee, frequency: frequency.toUpperCase() };
    const isFirst = !exJoiner && ['visitor', 'pending', 'inside'].includes(userStatus);
    const isRenewal =
      exJoiner || isLoggedUserRenewable || ['joiner', 'suspended', 'ended'].includes(userStatus);

    let answer: Promise<Record<string, PromoToken> | ErrorValue>;
    // Those that the service keeps for this payment.
    if (promoTokensReservationId)
      answer = retentionClient.get(address`/tokens/users/reserved/${promoTokensReservationId}`);
    else if (userStatus === 'owner' || !(isFirst || isRenewal)) return [];
    else answer = retentionClient.post(isFirst ? '/tokens/payment' : '/tokens/renew', price);
    const tokens = await answer;
    return isError(tokens) ? tokens : readTokens(tokens);
  }

  loadPromoTokens(): Promise<boolean | undefined> {
    const take = (tokens: PromoToken[]) => {
      this.promoTokens = tokens;
    };
    // Without an answer the full price is as much as anybody will pay.
    const loading = this.trackRequest('promoTokens', this.getPromoTokens(), take, () => take([]));
    void withTimeout(when(() => this.promoTokens !== undefined)).then(this.showFullPrice);
    return loading;
  }

  private showFullPrice() {
    this.promoTokens ??= [];
  }

  /** What the next payment comes to, asked anew. Raises when nobody can say whether it is more than what was agreed. */
  async askTotal(agreed: MoneyLike): Promise<Money> {
    // One that ends while the answers are on their way may have taken what they still tell of.
    const wasPaymentOpen = isPaymentOpen();
    const fullPrice = this.group.post.priceWithFee ?? agreed;
    // Whoever has agreed to less can't do without the discounts, however late they come.
    const soon = <Answer>(answer: Promise<Answer>): Promise<Answer | undefined> =>
      inCents(agreed) < inCents(fullPrice) ? answer : withTimeout(answer);
    const [reply, tokens = late, [failure, features] = [late, undefined]] = await Promise.all([
      fetchGroup(this.group.id),
      soon(this.getPromoTokens()),
      soon(toResult(fetchBilling<StoreFeature[]>('/store/getUserFeatures'))),
    ]);
    if (isError(reply)) throw reply;
    const discounts = isError(tokens) ? [] : tokens;
    // Another payment that is on its way may take those that aren't kept for this one.
    if (discounts.length > 0 && !this.group.promoTokensReservationId && (wasPaymentOpen || isPaymentOpen())) {
      await when(() => !isPaymentOpen(), { timeout: PATIENCE_MS });
      return this.askTotal(agreed);
    }
    const { priceWithFee: monthlyPrice, fee: feePrice, frequency } = reply.details;
    if (!monthlyPrice || !feePrice) throw AppError.create();
    const price = { monthlyPrice, feePrice, frequency };
    const { total } = priceShare(price, discounts, waivesFee(features), this.group.isRenew);
    const unknown = isError(tokens) ? tokens : failure;
    // Services that only know of discounts hold nobody up who has agreed to the full price.
    if (unknown && inCents(total) > inCents(agreed)) throw unknown;
    return total;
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
}
