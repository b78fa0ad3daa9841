import type { Relation } from '@/services/relations';

/** Somebody in one of the lists of contacts, requests and suggestions. */
export interface ContactItem {
  userId: number;
  /** Some lists have it besides. */
  id?: number;
  name?: string;
  surname?: string;
  userImage?: string;
  imagePath?: string;
  trust?: number;
  /** By which a request is answered. */
  relationId?: number;
  relation?: Partial<Relation>;
  /** On requests that wait for the user's own answer. */
  type?: 'incoming';
  /** The user has asked since the list was loaded. */
  invited?: boolean;
}

export interface ContactList {
  /** How many there are in all; null while nobody knows. */
  count: number | null;
  items: ContactItem[];
}

export const idOf = ({ id, userId }: ContactItem): number => id ?? userId;

/** The lists whose people can be acted on. The first is only in the preview. */
export type ContactListName = 'requests' | 'incoming' | 'invited' | 'suggestions' | 'contacts';
