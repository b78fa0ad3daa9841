import { runInAction } from 'mobx';
import { JsonStorage } from '@/device/jsonStorage';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { JobQueue } from '@/lib/JobQueue';
import { objectCamelCase } from '@/lib/keyCase';
import { isError } from '@/services/AppError';
import { retentionClient } from '@/services/clients';
import type { AttributionRecord, Promo } from './attribution/AttributionRecord';
import { keptAttribution, type Stamped, type TrackingRecord } from './attribution/keptAttribution';

const STORAGE_KEY = 'TrackingStore';

/** Every read-and-write of the stored record waits for the one before, so that none loses what another wrote. */
const queue = new JobQueue();

const emptied = (): TrackingRecord => ({
  promo: null,
  referral: { createdAt: 0 },
  utm: { createdAt: 0 },
  affiliate: { createdAt: 0 },
  ab: { createdAt: 0 },
  experiment: null,
  from: null,
  skipOnBoarding: null,
});

const camelCased = (group: object) => objectCamelCase(group) as Record<string, unknown>;

function withoutTime<Group extends object>({ createdAt, ...group }: Stamped<Group>) {
  return camelCased(group);
}

/** Where a user came from: sign-up sends it, a sign-in empties what is stored, a sign-out only what is in memory. */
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
      Object.assign(this, emptied());
    }

    /** False when there is nothing readable; what is in memory then stays. */
    fromStorage(): Promise<boolean> {
      return queue.add(() => this.load());
    }

    /** Sets one value and stores it. */
    keep<Name extends keyof TrackingRecord>(name: Name, value: TrackingRecord[Name]): Promise<boolean> {
      return queue.add(() => this.replace({ [name]: value }));
    }

    /** Takes over and stores what a link says about where the user came from. */
    keepAttribution(record: AttributionRecord): Promise<boolean> {
      return queue.add(() => this.replace(keptAttribution(record)));
    }

    /**
     * Empties the stored record; what is in memory serves until the sign-out. What is still to come stays: the campaign
     * until the service knows of it, and where a new user wanted to go until they are there, after the welcome.
     */
    clearStorage(): Promise<boolean> {
      return queue.add(() => this.write({ ...emptied(), promo: this.promo, from: this.from }));
    }

    /** Reports a campaign that brought the signed-in user. */
    async trackUserPromo(promo: Promo): Promise<boolean> {
      return !isError(await retentionClient.post('/setUserUtmPromoSource', promo));
    }

    /** Reports the campaign that is kept, and forgets it once the service knows of it. */
    async reportPromo(): Promise<boolean> {
      const { promo } = this;
      if (!promo || !(await this.trackUserPromo(promo))) return false;
      await queue.add(() => this.forgetPromo(promo));
      return true;
    }

    /** Another link may have been opened meanwhile. Nothing else is read back: it serves the running sign-up. */
    private async forgetPromo(reported: Promo): Promise<void> {
      if (JSON.stringify(this.promo) !== JSON.stringify(reported)) return;
      runInAction(() => {
        this.promo = null;
      });
      const stored = await JsonStorage.get<Partial<TrackingRecord>>(STORAGE_KEY);
      if (stored) await this.write({ ...stored, promo: null });
    }

    private async load(): Promise<boolean> {
      try {
        const stored = await JsonStorage.get<Partial<TrackingRecord>>(STORAGE_KEY);
        if (!stored) return false;
        for (const [name, empty] of Object.entries(emptied())) {
          const value = stored[name as keyof TrackingRecord];
          if (value === undefined) continue;
          this.set(name, empty === null ? value : Object.assign({}, empty, value));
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

    /** Offered to features: the campaigns on Facebook have "cripto" in their names. */
    get isFromFacebook(): boolean {
      const { utm_source, utm_medium } = this.utm;
      return [utm_source, utm_medium].some((one) => one?.includes('cripto'));
    }

    /** What the older sign-up requests send: one flat record. */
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
