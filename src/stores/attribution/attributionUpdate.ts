import type {
  AbTag,
  Affiliate,
  AttributionRecord,
  ExperimentTag,
  Promo,
  Referral,
  Utm,
} from './AttributionRecord';

/** Attribution data with the time of the link that set them. The time is 0 if the data don't count. */
export type Stamped<Data> = Partial<Data> & { createdAt: number };

/** Attribution stored on the device until the user signs in. */
export interface TrackingRecord {
  promo: Promo | null;
  referral: Stamped<Referral>;
  utm: Stamped<Utm>;
  affiliate: Stamped<Affiliate>;
  ab: Stamped<AbTag>;
  experiment: ExperimentTag | null;
  /** Path and query that a guest requested before the log-in. Only recorded: `redirectTarget` leads there. */
  from: string | null;
  /** Whether a new user skips the onboarding, e.g. after visiting the preview for guests. */
  skipOnBoarding: boolean | null;
}

/**
 * Returns the parts of the stored attribution that a link replaces. Only one kind gets a timestamp and
 * counts: a referral before a campaign, and a campaign before an affiliate.
 */
export function attributionUpdate(record: AttributionRecord): Partial<TrackingRecord> {
  const { affiliate, utm, promo, referral, experiment, ab } = record;
  const isReferral = Boolean(
    referral.tag && referral.channel && (referral.referrer_id || referral.promoCode),
  );
  const isCampaign = Boolean(utm.utm_source);
  const isAffiliate = Boolean(affiliate.aff_click_id && affiliate.aff_provider);
  const now = Date.now();
  return {
    ...(isAffiliate && { affiliate: { ...affiliate, createdAt: isCampaign || isReferral ? 0 : now } }),
    ...(isCampaign && { utm: { ...utm, createdAt: isReferral ? 0 : now }, promo }),
    ...(isReferral && { referral: { ...referral, createdAt: now } }),
    ...(experiment.name && { experiment }),
    ...(ab.ab && { ab: { ...ab, createdAt: now } }),
  };
}
