/** A campaign in the form that the retention service takes. */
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

export interface Referral {
  tag?: string;
  channel?: string;
  referrer_id?: string;
  promotions?: string[];
  promoCode?: string;
}

/** The same campaign in the form that is kept for attribution. */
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

export interface Affiliate {
  aff_click_id: string | null;
  aff_provider: string | null;
  aff_landing: string | null;
}

/** A group invitation by link. */
export interface PostInvitation {
  title: string | null;
  admin: string | null;
  token: string | null;
}

export interface AbTag {
  ab: string | null;
  abTime: string;
  referrer: string;
}

export interface ExperimentTag {
  name: string | null;
  variant: string | null;
}

/** What one reading of an address's parameters yields. */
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
