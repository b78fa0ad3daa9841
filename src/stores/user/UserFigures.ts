import { address, appUrl, withQuery } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { networkClient, retentionClient } from '@/services/clients';
import type { ReferralInfo } from '@/services/referral';
import { UserRecord } from './UserRecord';

/** The referral programme as the user takes part in it, once the service has answered. */
interface OwnReferral extends Partial<ReferralInfo> {
  /** The address to send to friends. */
  referralLink: string | null;
}

interface Savings {
  totalSaving: number | null;
  serviceSavings: { name: string }[];
}

/** What the user earns by inviting and saves by sharing. Screens ask for it when they open. */
export const UserFigures = createStore(
  class UserFigures extends BaseStore {
    referral!: OwnReferral;
    savings!: Savings;

    override factory() {
      this.referral = { referralLink: null };
      this.savings = { totalSaving: null, serviceSavings: [] };
    }

    /** One record says how all loads of the user stand. */
    get status() {
      return UserRecord.status;
    }

    getReferral(): Promise<boolean | undefined> {
      const answer = retentionClient.get<ReferralInfo>('referral_promo/referralPage');
      return this.ask('status.referral', answer, (referral) => {
        const link = address`/sign-up?tag=viral_loop&channel=link&promo_code=${referral.code}`;
        this.referral = { ...referral, referralLink: appUrl(link) };
      });
    }

    getSavings(servicesGroupsIds: number[]): Promise<boolean | undefined> {
      const path = withQuery('sharingServices/savings', { servicesGroupsIds });
      return this.ask('status.savings', networkClient.get<Savings>(path), (savings) => {
        const { totalSaving, serviceSavings } = savings;
        this.savings = { totalSaving, serviceSavings: Object.values(serviceSavings ?? {}) };
      });
    }
  },
);
