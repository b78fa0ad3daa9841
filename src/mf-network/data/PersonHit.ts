import { readHits } from '@/services/groups/readHits';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';

export interface PersonHit {
  userId: number;
  fullname: string;
  imagePath?: string;
  trust?: number;
  /** "FRIEND", "FAMILY", "ROOMMATE" or "TEAMMATE". Undefined if the person isn't a contact. */
  relation?: string;
  /** Titles of the groups that the person runs, by id. */
  groupsInfo?: Record<number, string>;
  /** In minutes. */
  avgResponseTime?: number;
  lastSession?: string;
}

/** Omits people without a name, who can't be displayed. */
export const readPeople = (answer: object | undefined): PersonHit[] =>
  Object.values(answer ?? {}).filter(({ userId, fullname }: Partial<PersonHit>) => userId && fullname);

export interface NetworkMultiSearchResult {
  posts: SharingPostHit[];
  contacts: PersonHit[];
  phoneBookUsers: PersonHit[];
  users: PersonHit[];
}

export const readResults = (answer: Partial<NetworkMultiSearchResult> | null): NetworkMultiSearchResult => ({
  posts: readHits(answer?.posts),
  contacts: readPeople(answer?.contacts),
  phoneBookUsers: readPeople(answer?.phoneBookUsers),
  users: readPeople(answer?.users),
});
