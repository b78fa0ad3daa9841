import type { MoneyLike } from '@/lib/Money';

/** Who leads it. */
export interface ExperienceAdmin {
  id: string;
  name: string;
  surname: string;
  image: string;
  stars: number;
  /** From 0 to 100. */
  trust: number;
  groups: { active: number; joined: number };
  verified: { email: boolean; phone: boolean; document: boolean };
}

export interface ExperienceMedia {
  src: string;
  isVideo?: boolean;
  alt?: string;
}

export interface ExperienceDetails {
  title: string;
  status: string;
  location: string;
  language: string;
  /** For one person and date. */
  price: MoneyLike;
  freeAvailability: number;
  /** When it begins, the earliest first. */
  dates: number[];
  /** Of one date, in milliseconds. */
  duration: number;
  joiners: { image: string; name: string }[];
}

/** What its "content.json" says. Pictures and films lie on the image service. */
export interface ExperienceContent {
  admin: ExperienceAdmin;
  carousel: ExperienceMedia[];
  details: ExperienceDetails;
}

export interface ExperienceRecord extends ExperienceContent {
  id: string;
  /** Where its long description is published. */
  description: string;
}
