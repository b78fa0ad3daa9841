import { withQuery } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { retentionClient } from '@/services/clients';
import { type ServiceOffer, serviceOffer } from '@/services/groups/serviceOffer';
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

/** The promotion for whoever creates a group of a service that has too few of them. */
export const ServiceFreeMonths = createStore(
  class ServiceFreeMonths extends BaseStore {
    /** Whether the service last asked about has the promotion; undefined when there was no answer. */
    canStartServiceFreeMonths!: boolean | undefined;
    /** How many months that service gives. */
    serviceFreeMonths!: number | undefined;
    /** How many the banner said that the user has followed. */
    offeredFreeMonths!: number | undefined;

    override factory() {
      this.canStartServiceFreeMonths = false;
      this.serviceFreeMonths = undefined;
      this.offeredFreeMonths = undefined;
    }

    getServiceFreeMonths(serviceId: number, numberOfPosts: number): Promise<boolean | undefined> {
      const path = withQuery('promo/isFree4everActivable', { serviceId, numberOfPosts });
      return this.trackRequest(
        'offer',
        retentionClient.get<ServiceOffer>(path),
        (offer) => {
          this.takeOffer(offer);
          serviceOffer.keep(serviceId, offer);
        },
        () => {
          this.canStartServiceFreeMonths = undefined;
        },
      );
    }

    private takeOffer({ isActivable = false, redeemCount }: ServiceOffer) {
      this.canStartServiceFreeMonths = isActivable;
      this.serviceFreeMonths = redeemCount;
    }

    /** What other services offer is none of this one's. What it offers itself is there again after a reload. */
    followServiceFreeMonths(serviceId: number | undefined) {
      this.cancelRequest('offer');
      this.takeOffer(serviceOffer.of(serviceId));
    }

    /** Forgets the promotion, also one that is still being asked for. */
    clear() {
      this.cancelRequest('offer');
      this.takeOffer({});
      serviceOffer.forget();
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
