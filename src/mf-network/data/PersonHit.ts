import { readHits } from '@/services/groups/readHits';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';

export interface PersonHit {
  userId: number;
  fullname: string;
  imagePath?: string;
  trust?: number;
  /**
   * "FRIEND", "FAMILY", "ROOMMATE" or "TEAMMATE". Undefined for other people, and for contacts without a
   * relation.
   */
  relation?: string;
  /** Titles of the groups that the person runs, by id. */
  groupsInfo?: Record<number, string>;
  /** In minutes. */
  avgResponseTime?: number;
  lastSession?: string;
}

/** Omits people without a name, who can't be displayed. */
export const readPeople = (response: object | undefined): PersonHit[] =>
  Object.values(response ?? {}).filter(({ userId, fullname }: Partial<PersonHit>) => userId && fullname);

export interface NetworkMultiSearchResult {
  posts: SharingPostHit[];
  contacts: PersonHit[];
  phoneBookUsers: PersonHit[];
  users: PersonHit[];
}

export const readResults = (
  response: Partial<NetworkMultiSearchResult> | null,
): NetworkMultiSearchResult => ({
  posts: readHits(response?.posts),
  contacts: readPeople(response?.contacts),
  phoneBookUsers: readPeople(response?.phoneBookUsers),
  users: readPeople(response?.users),
});
