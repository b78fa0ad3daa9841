/** Campaign in the format of the retention service. */
export interface Promo {
  source: string | null;
  medium: string | null;
  content: string | null;
  url?: string | null;
  lang?: string | null;
  page?: string | null;
  term: string | null;
  campaign: string | null;
}

/**
 * A missing or empty parameter leaves its key out here, whereas Promo holds null for a missing
 * one.
 */
export interface Referral {
  tag?: string;
  channel?: string;
  referrer_id?: string;
  /**
   * Split at commas, so promotions=a,b gives two entries.
   */
  promotions?: string[];
  promoCode?: string;
}

/** The same campaign in the format of the stored attribution. */
export interface Utm {
  utm_source?: string;
  utm_medium?: string;
  utm_content?: string;
  utm_url?: string;
  utm_lang?: string;
  utm_page?: string;
  utm_term?: string;
  utm_campaign?: string;
}

/**
 * Counts as an attribution only if click id and provider are both set, but aff_landing alone is
 * enough for a redirect.
 */
export interface Affiliate {
  aff_click_id: string | null;
  aff_provider: string | null;
  aff_landing: string | null;
}

export interface PostInvitation {
  title: string | null;
  admin: string | null;
  token: string | null;
}

/**
 * The time and the referrer are filled in on every parse, so only a non-empty ab shows that a link
 * carried a tag.
 */
export interface AbTag {
  ab: string | null;
  abTime: string;
  referrer: string;
}

export interface ExperimentTag {
  name: string | null;
  variant: string | null;
}

export interface AttributionRecord {
  email: string | null;
  token: string | null;
  verifyToken: string | null;
  sharingRequestId: string | null;
  promo: Promo;
  referral: Referral;
  utm: Utm;
  affiliate: Affiliate;
  post: PostInvitation;
  ab: AbTag;
  experiment: ExperimentTag;
}
