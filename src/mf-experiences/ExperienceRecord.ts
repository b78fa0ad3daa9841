import type { MoneyLike } from '@/lib/Money';

/** Organiser of an experience. */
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
  /** Per person. */
  price: MoneyLike;
  freeAvailability: number;
  /** Start times in ms since 1970, in ascending order. */
  dates: number[];
  /** In ms. */
  duration: number;
  joiners: { image: string; name: string }[];
}

/** Content of `content.json`. Images and videos are hosted by the image service. */
export interface ExperienceContent {
  admin: ExperienceAdmin;
  carousel: ExperienceMedia[];
  details: ExperienceDetails;
}

export interface ExperienceRecord extends ExperienceContent {
  id: string;
  /** URL of the Markdown file. */
  description: string;
}
