import type {
  AbTag,
  Affiliate,
  AttributionRecord,
  ExperimentTag,
  Promo,
  Referral,
  Utm,
} from './AttributionRecord';

/** A group with the time at which a link last set it; 0 when none did. */
export type Stamped<Group> = Partial<Group> & { createdAt: number };

/** Where a user came from, as the device remembers it until a sign-in. */
export interface TrackingRecord {
  promo: Promo | null;
  referral: Stamped<Referral>;
  utm: Stamped<Utm>;
  affiliate: Stamped<Affiliate>;
  ab: Stamped<AbTag>;
  experiment: ExperimentTag | null;
  /** Path and query that a guest asked for before being sent to sign in. */
  from: string | null;
  /** A new user who came through the public network goes on without onboarding. */
  skipOnBoarding: boolean | null;
}

/**
 * The parts of an address that replace what the device remembers. One link counts for one kind of attribution:
 * of several, only the last one gets the time that makes it the newest.
 */
export function keptAttribution(record: AttributionRecord): Partial<TrackingRecord> {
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
