import { address, appUrl, withQuery } from '@/lib/address';
import type { MoneyLike } from '@/lib/Money';
import { type ErrorValue, isError } from '@/services/AppError';
import { networkClient, retentionClient, v1Client } from '@/services/clients';
import { latestOnly } from '@/services/latest';
import { storeDefaults } from '@/services/storeDefaults';
import { UserPromotions } from './UserPromotions';

/** The referral programme as the user takes part in it. */
interface ReferralInfo {
  code?: string;
  /** What one invited friend is worth. */
  promoAmount?: MoneyLike;
  earned?: MoneyLike;
  pending?: MoneyLike;
  maxPromoBalance?: MoneyLike;
  activatedUsers?: number;
  maxActivations?: number;
  /** The address to send to friends. */
  referralLink: string | null;
}

interface Savings {
  totalSaving: number | null;
  serviceSavings?: { name: string }[];
}

interface Renewal {
  adminName: string | null;
  adminSurname: string | null;
  amount: MoneyLike | null;
  autoRenew: boolean | null;
  postTitle: string | null;
  renewDate: string | null;
  sharingPostId: number | null;
}

/** The renewals that are due next. */
interface Renews {
  count: number | null;
  sharingPosts: Renewal[];
}

const latestSavings = latestOnly();

/** What the user earns by inviting, saves by sharing and will pay next. Screens ask for it when they open. */
export class UserFigures extends UserPromotions {
  referral!: ReferralInfo;
  savings!: Savings;
  renews!: Renews;

  override factory() {
    super.factory();
    this.referral = storeDefaults.referral;
    this.savings = storeDefaults.savings;
    this.renews = storeDefaults.renews;
  }

  /** Takes a figure over when it comes; its status says how that went. */
  private load<Answer>(
    figure: 'referral' | 'savings' | 'renews',
    answer: Promise<Answer | ErrorValue>,
    take: (answer: Answer) => void,
    guard?: ReturnType<typeof latestOnly>,
  ): Promise<boolean> {
    this.status[figure] = 'PENDING';
    const takeAnswer = (reply: Answer | ErrorValue) => {
      this.status[figure] = isError(reply) ? 'ERROR' : 'SUCCESS';
      if (!isError(reply)) take(reply);
      return !isError(reply);
    };
    return this.receive(answer, takeAnswer, guard);
  }

  getReferral(): Promise<boolean> {
    const answer = retentionClient.get<ReferralInfo>('referral_promo/referralPage');
    return this.load('referral', answer, (referral) => {
      const link = address`/sign-up?tag=viral_loop&channel=link&promo_code=${referral.code ?? ''}`;
      this.referral = { ...referral, referralLink: appUrl(link) };
    });
  }

  getSavings(servicesGroupsIds: number[]): Promise<boolean> {
    const path = withQuery('sharingServices/savings', { servicesGroupsIds });
    const take = ({ totalSaving, serviceSavings }: Savings) => {
      this.savings = { totalSaving, serviceSavings: Object.values(serviceSavings ?? {}) };
    };
    return this.load('savings', networkClient.get<Savings>(path), take, latestSavings);
  }

  getRenews(): Promise<boolean> {
    const answer = v1Client.get<{ data?: Renews[] }>('users/renews');
    return this.load('renews', answer, ({ data }) => {
      const [next] = Object.values(data ?? {});
      this.renews = { count: next?.count ?? 0, sharingPosts: Object.values(next?.sharingPosts ?? {}) };
    });
  }

  async setPaymentMethod(): Promise<boolean> {
    const choice = { pay_with: this.user.payWith };
    return !isError(await v1Client.put('users/update_payment_method', choice));
  }

  get activatedUsers(): number | undefined {
    return this.referral.activatedUsers;
  }

  get maxActivations(): number | undefined {
    return this.referral.maxActivations;
  }

  /** How much of the referral programme the user has used up. */
  get percentage(): number {
    const { activatedUsers = 0, maxActivations } = this.referral;
    return maxActivations ? (activatedUsers / maxActivations) * 100 : 0;
  }
}
