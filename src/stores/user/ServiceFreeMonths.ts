import { BaseStore, createStore } from '@/lib/BaseStore';
import { withQuery } from '@/lib/urls';
import { retentionClient } from '@/services/clients';
import { type ServiceOffer, serviceOffer } from '@/services/groups/serviceOffer';
import { UserRecord } from './UserRecord';

/** Funnel steps of the promotion. Those missing in a report are sent as false. */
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

/** The promotion "Free for you": free months for creating a group of a service that has too few groups. */
export const ServiceFreeMonths = createStore(
  class ServiceFreeMonths extends BaseStore {
    /** Whether the last requested service has the promotion; undefined when the request failed. */
    canStartServiceFreeMonths!: boolean | undefined;
    serviceFreeMonths!: number | undefined;
    /** Number of free months in the banner that the user clicked. */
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
          this.setOffer(offer);
          serviceOffer.keep(serviceId, offer);
        },
        () => {
          this.canStartServiceFreeMonths = undefined;
        },
      );
    }

    private setOffer({ isActivable = false, redeemCount }: ServiceOffer) {
      this.canStartServiceFreeMonths = isActivable;
      this.serviceFreeMonths = redeemCount;
    }

    /**
     * Switches to another service: cancels the pending request and restores the stored offer, if there is
     * one.
     */
    followServiceFreeMonths(serviceId: number | undefined) {
      this.cancelRequest('offer');
      this.setOffer(serviceOffer.of(serviceId));
    }

    clear() {
      this.cancelRequest('offer');
      this.setOffer({});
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
