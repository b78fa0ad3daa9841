import { BaseStore, createStore } from '@/lib/BaseStore';
import type { MoneyLike } from '@/lib/Money';
import { appUrl, urlPath, withQuery } from '@/lib/urls';
import { isError } from '@/services/AppError';
import { networkClient, retentionClient, v1Client } from '@/services/clients';
import { type ReferralInfo, readReferral } from '@/services/referral';
import { UserRecord } from './UserRecord';

interface OwnReferral extends ReferralInfo {
  referralLink: string | null;
}

interface Savings {
  totalSaving: number | null;
  serviceSavings: { name: string }[];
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

interface Renews {
  count: number | null;
  sharingPosts: Renewal[];
}

export const UserFigures = createStore(
  class UserFigures extends BaseStore {
    referral!: OwnReferral;
    savings!: Savings;
    renews!: Renews;

    override factory() {
      this.referral = { referralLink: null };
      this.savings = { totalSaving: null, serviceSavings: [] };
      this.renews = { count: null, sharingPosts: [] };
    }

    /** `UserRecord` has the load statuses of this store too. */
    get status() {
      return UserRecord.status;
    }

    getReferral(): Promise<boolean | undefined> {
      const request = retentionClient.get<ReferralInfo | null>('referral_promo/referralPage');
      return this.trackRequest('status.referral', request, (referral) => {
        const code = referral?.code;
        const link = code && appUrl(urlPath`/sign-up?tag=viral_loop&channel=link&promo_code=${code}`);
        this.referral = { ...readReferral(referral), referralLink: link ?? null };
      });
    }

    getSavings(servicesGroupsIds: number[]): Promise<boolean | undefined> {
      const path = withQuery('sharingServices/savings', { servicesGroupsIds });
      return this.trackRequest('status.savings', networkClient.get<Savings>(path), (savings) => {
        const { totalSaving, serviceSavings } = savings;
        this.savings = { totalSaving, serviceSavings: Object.values(serviceSavings ?? {}) };
      });
    }

    /** Offered to features. */
    getRenews(): Promise<boolean | undefined> {
      const request = v1Client.get<{ data?: Renews[] }>('users/renews');
      return this.trackRequest('status.renews', request, ({ data }) => {
        const [renews] = Object.values(data ?? {});
        this.renews = { count: renews?.count ?? 0, sharingPosts: Object.values(renews?.sharingPosts ?? {}) };
      });
    }

    /** Offered to features. */
    async setPaymentMethod(): Promise<boolean> {
      const choice = { pay_with: UserRecord.user.payWith };
      return !isError(await v1Client.put('users/update_payment_method', choice));
    }

    /** The used share of the referral programme, in percent. At 100, friends bring no more rewards. */
    get percentage(): number {
      const { activatedUsers = 0, maxActivations } = this.referral;
      return maxActivations ? (activatedUsers / maxActivations) * 100 : 0;
    }
  },
);
