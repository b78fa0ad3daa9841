import { type ReactNode, useState } from 'react';
import { AddUserModal } from '@/kit/friends/AddUserModal';
import type { PersonHit } from '../../data/PersonHit';
import { useNetworkStore } from '../../NetworkStore';
import type { PeopleRelation } from '../searchOptions';

interface AddContact {
  /** Asks first what the two are to each other. */
  add: (person: PersonHit) => void;
  /**
   * Somebody as they are by now: what they have just been asked to become counts. Among the contacts everybody is one, also
   * where nobody has said as what.
   */
  known: (person: PersonHit, among: PeopleRelation) => PersonHit;
  modal: ReactNode;
}

/** Lets a list of people ask them to become contacts. For observers. */
export function useAddContact(): AddContact {
  const store = useNetworkStore();
  const [userId, setUserId] = useState(0);
  const [isOpen, setOpen] = useState(false);
  return {
    add(person) {
      setUserId(person.userId);
      setOpen(true);
    },
    known: (person, among) => ({
      ...person,
      relation:
        store.relations[person.userId] ?? person.relation ?? (among === 'contacts' ? 'FRIEND' : undefined),
    }),
    modal: (
      <AddUserModal
        userId={userId}
        source="SearchPeoplePage"
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        onSuccessful={(relation) => store.set('relations', { ...store.relations, [userId]: relation })}
      />
    ),
  };
}
