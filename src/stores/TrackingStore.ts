import { runInAction } from 'mobx';
import { JsonStorage } from '@/device/jsonStorage';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { JobQueue } from '@/lib/JobQueue';
import { objectCamelCase } from '@/lib/keyCase';
import { isError } from '@/services/AppError';
import { retentionClient } from '@/services/clients';
import type { AttributionRecord, Promo } from './attribution/AttributionRecord';
import { attributionUpdate, type Stamped, type TrackingRecord } from './attribution/attributionUpdate';

const STORAGE_KEY = 'TrackingStore';

/** Serializes all changes of the stored record, so that concurrent ones aren't lost. */
const queue = new JobQueue();

const emptyRecord = (): TrackingRecord => ({
  promo: null,
  referral: { createdAt: 0 },
  utm: { createdAt: 0 },
  affiliate: { createdAt: 0 },
  ab: { createdAt: 0 },
  experiment: null,
  from: null,
  skipOnBoarding: null,
});

const camelCased = (data: object) => objectCamelCase(data) as Record<string, unknown>;

function withoutTime<Data extends object>({ createdAt, ...data }: Stamped<Data>) {
  return camelCased(data);
}

/**
 * Attribution of the user, sent with the sign-up. A sign-in clears the stored record, a sign-out only the one
 * in memory.
 */
export const TrackingStore = createStore(
  class TrackingStore extends BaseStore implements TrackingRecord {
    promo!: TrackingRecord['promo'];
    referral!: TrackingRecord['referral'];
    utm!: TrackingRecord['utm'];
    affiliate!: TrackingRecord['affiliate'];
    ab!: TrackingRecord['ab'];
    experiment!: TrackingRecord['experiment'];
    from!: TrackingRecord['from'];
    skipOnBoarding!: TrackingRecord['skipOnBoarding'];

    override factory() {
      Object.assign(this, emptyRecord());
    }

    /** Returns false and keeps the values in memory if no record can be read. */
    fromStorage(): Promise<boolean> {
      return queue.add(() => this.load());
    }

    save<Name extends keyof TrackingRecord>(name: Name, value: TrackingRecord[Name]): Promise<boolean> {
      return queue.add(() => this.replace({ [name]: value }));
    }

    saveAttribution(record: AttributionRecord): Promise<boolean> {
      return queue.add(() => this.replace(attributionUpdate(record)));
    }

    /**
     * Clears the stored record; the values in memory stay until the sign-out. Two values stay stored: the
     * campaign until it has been reported, and the page that a guest requested until another one is
     * requested.
     */
    clearStorage(): Promise<boolean> {
      return queue.add(() => this.write({ ...emptyRecord(), promo: this.promo, from: this.from }));
    }

    async trackUserPromo(promo: Promo): Promise<boolean> {
      return !isError(await retentionClient.post('/setUserUtmPromoSource', promo));
    }

    /** Reports the stored campaign, and removes it once the service has accepted it. */
    async reportPromo(): Promise<boolean> {
      const { promo } = this;
      if (!promo || !(await this.trackUserPromo(promo))) return false;
      await queue.add(() => this.forgetPromo(promo));
      return true;
    }

    /**
     * Removes a reported campaign, unless another link has set a new one. Keeps the other values in memory,
     * as the running sign-up needs them.
     */
    private async forgetPromo(reportedPromo: Promo): Promise<void> {
      if (JSON.stringify(this.promo) !== JSON.stringify(reportedPromo)) return;
      runInAction(() => {
        this.promo = null;
      });
      const storedRecord = await JsonStorage.get<Partial<TrackingRecord>>(STORAGE_KEY);
      if (storedRecord) await this.write({ ...storedRecord, promo: null });
    }

    private async load(): Promise<boolean> {
      try {
        const storedRecord = await JsonStorage.get<Partial<TrackingRecord>>(STORAGE_KEY);
        if (!storedRecord) return false;
        for (const [name, emptyValue] of Object.entries(emptyRecord())) {
          const value = storedRecord[name as keyof TrackingRecord];
          if (value === undefined) continue;
          this.set(name, emptyValue === null ? value : Object.assign({}, emptyValue, value));
        }
        return true;
      } catch (failure) {
        console.error('The stored attribution is unreadable', failure);
        return false;
      }
    }

    private async replace(values: Partial<TrackingRecord>): Promise<boolean> {
      await this.load();
      for (const [name, value] of Object.entries(values)) this.set(name, value);
      const { promo, referral, utm, affiliate, ab, experiment, from, skipOnBoarding } = this;
      return this.write({ promo, referral, utm, affiliate, ab, experiment, from, skipOnBoarding });
    }

    private async write(record: Partial<TrackingRecord>): Promise<boolean> {
      try {
        await JsonStorage.set(STORAGE_KEY, record);
        return true;
      } catch (failure) {
        console.error('The attribution could not be stored', failure);
        return false;
      }
    }

    private get isReferralNewest(): boolean {
      return this.referral.createdAt > this.utm.createdAt;
    }

    private get isCampaignNewest(): boolean {
      return this.utm.createdAt > this.referral.createdAt;
    }

    get hasReferral(): boolean {
      const { referrer_id, tag, channel } = this.referral;
      return Boolean(referrer_id && tag && channel) && this.isReferralNewest;
    }

    /**
     * Offered to features: whether the user came from a campaign on Facebook. Its source or medium contains
     * "cripto".
     */
    get isFromFacebook(): boolean {
      const { utm_source, utm_medium } = this.utm;
      return [utm_source, utm_medium].some((one) => one?.includes('cripto'));
    }

    /** Flat record for the older sign-up requests. */
    get tracking(): Record<string, unknown> {
      const isAffiliate = this.isReferralNewest || this.isCampaignNewest || this.affiliate.createdAt > 0;
      return {
        ...this.v2TrackingReferral,
        ...this.v2TrackingUtm,
        ...(isAffiliate && camelCased(this.affiliate)),
        ab: this.v2TrackingAb,
      };
    }

    get v2TrackingReferral() {
      return this.isReferralNewest ? withoutTime(this.referral) : {};
    }

    get v2TrackingUtm() {
      return this.isCampaignNewest ? withoutTime(this.utm) : {};
    }

    get v2TrackingAb() {
      return this.ab.ab ? this.ab : null;
    }

    get v2TrackingExperiment() {
      return this.experiment;
    }

    get v2TrackingAffiliate() {
      return this.affiliate.createdAt > 0 ? camelCased(this.affiliate) : null;
    }
  },
);
