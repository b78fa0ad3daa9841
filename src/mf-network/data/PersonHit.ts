import type { SharingPostHit } from '@/services/groups/SharingPostHit';

/** A person as the search describes them. */
export interface PersonHit {
  userId: number;
  fullname: string;
  imagePath?: string | null;
  trust?: number;
  /** "FRIEND", "FAMILY", "ROOMMATE" or "TEAMMATE"; absent for somebody who is no contact. */
  relation?: string;
  /** The titles of the groups that they run, by id. */
  groupsInfo?: Record<number, string>;
  /** In minutes. */
  avgResponseTime?: number;
  lastSession?: string | null;
}

/** Groups and people that fit one text, a few of each. */
export interface NetworkMultiSearchResult {
  posts: SharingPostHit[];
  contacts: PersonHit[];
  phoneBookUsers: PersonHit[];
  users: PersonHit[];
}
