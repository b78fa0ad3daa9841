import type { Relation } from '@/services/relations';

export interface ContactItem {
  userId: number;
  /** Missing in some lists. Takes precedence over `userId`. */
  id?: number;
  name?: string;
  surname?: string;
  userImage?: string;
  imagePath?: string;
  trust?: number;
  /** ID for answering a request. */
  relationId?: number;
  relation?: Partial<Relation>;
  type?: 'incoming';
  /** Whether the user has sent a request since the list was loaded. */
  invited?: boolean;
}

export interface ContactList {
  /** Null until loaded. */
  count: number | null;
  items: ContactItem[];
}

export const idOf = ({ id, userId }: ContactItem): number => id ?? userId;

/** Lists whose entries have actions. "requests" exists only in the preview. */
export type ContactListName = 'requests' | 'incoming' | 'invited' | 'suggestions' | 'contacts';
