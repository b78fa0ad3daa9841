import { readHits } from '@/services/groups/readHits';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';

/** A person as the search describes them. */
export interface PersonHit {
  userId: number;
  fullname: string;
  imagePath?: string;
  trust?: number;
  /** "FRIEND", "FAMILY", "ROOMMATE" or "TEAMMATE"; absent for somebody who is no contact. */
  relation?: string;
  /** The titles of the groups that they run, by id. */
  groupsInfo?: Record<number, string>;
  /** In minutes. */
  avgResponseTime?: number;
  lastSession?: string;
}

/** Who has no name can't be shown. */
export const readPeople = (answer: object | undefined): PersonHit[] =>
  Object.values(answer ?? {}).filter(({ userId, fullname }: Partial<PersonHit>) => userId && fullname);

/** Groups and people that fit one text, a few of each. */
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
