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
export const ServiceFreeMonths = createStore(
  class ServiceFreeMonths extends BaseStore {
    /** Whether the service last asked about has the promotion; undefined when there was no answer. */
    canStartServiceFreeMonths!: boolean | undefined;
    /** How many months that service gives. */
    serviceFreeMonths!: number | null;
    /** How many the banner said that the user has followed. */
    offeredFreeMonths!: number | null;

    override factory() {
      this.canStartServiceFreeMonths = false;
      this.serviceFreeMonths = null;
      this.offeredFreeMonths = null;
    }

    getServiceFreeMonths(serviceId: number, numberOfPosts: number): Promise<boolean | undefined> {
      const path = withQuery('promo/isFree4everActivable', { serviceId, numberOfPosts });
      return this.ask(
        'offer',
        retentionClient.get<Offer>(path),
        (offer) => {
          this.canStartServiceFreeMonths = offer.isActivable;
          this.serviceFreeMonths = offer.redeemCount;
        },
        () => {
          this.canStartServiceFreeMonths = undefined;
        },
      );
    }

    /** Forgets the promotion, also one that is still being asked for. */
    clear() {
      this.drop('offer');
      this.canStartServiceFreeMonths = false;
    }

    async trackFreeMonths(
      serviceId: number | undefined,
      serviceGroupTag: string,
      steps: Partial<typeof noSteps>,
    ): Promise<true> {
      const report = { userId: UserRecord.user.id, serviceId, serviceGroupTag, ...noSteps, ...steps };
      await retentionClient.post('promo/saveTracking', report);
      return true;
    }
  },
);
