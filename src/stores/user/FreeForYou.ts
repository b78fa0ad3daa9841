import { withQuery } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { retentionClient } from '@/services/clients';
import { UserRecord } from './UserRecord';

/** Steps on the way to the promotion. What a report doesn't name has not happened. */
const noSteps = {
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

interface Offer {
  isActivable: boolean;
  redeemCount: number;
}

/** The promotion for whoever creates a group of a service that has too few of them. */
export const FreeForYou = createStore(
  class FreeForYou extends BaseStore {
    /** Whether the service last asked about has the promotion; null when there was no answer. */
    canActivateFreeForYou!: boolean | null;
    f4uRedeemCount!: number | null;
    f4eRedeemCount!: number | null;

    override factory() {
      this.canActivateFreeForYou = false;
      this.f4uRedeemCount = null;
      this.f4eRedeemCount = null;
    }

    getCanActivateFreeForYou(serviceId: number, numberOfPosts: number): Promise<boolean | undefined> {
      const path = withQuery('promo/isFree4everActivable', { serviceId, numberOfPosts });
      return this.ask(
        'offer',
        retentionClient.get<Offer>(path),
        (offer) => {
          this.canActivateFreeForYou = offer.isActivable;
          this.f4uRedeemCount = offer.redeemCount;
        },
        () => {
          this.canActivateFreeForYou = null;
        },
      );
    }

    /** Forgets the promotion, also one that is still being asked for. */
    clear() {
      this.drop('offer');
      this.canActivateFreeForYou = false;
    }

    async sendUserTrackedDataF4U(
      serviceId: number | undefined,
      serviceGroupTag: string,
      steps: Partial<typeof noSteps>,
    ): Promise<true> {
      const report = { userId: UserRecord.user.id, serviceId, serviceGroupTag, ...noSteps, ...steps };
      await retentionClient.post('promo/saveTracking', report);
      return true;
    }

    get isFreeForYouActivable(): boolean | undefined {
      return this.canActivateFreeForYou ?? undefined;
    }

    get _f4uRedeemCount(): number | null {
      return this.f4uRedeemCount;
    }
  },
);
