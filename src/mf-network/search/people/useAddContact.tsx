import { type ReactNode, useState } from 'react';
import { AddUserModal } from '@/kit/friends/AddUserModal';
import type { PersonHit } from '../../data/PersonHit';
import { useNetworkStore } from '../../NetworkStore';
import type { PeopleRelation } from '../searchOptions';

interface AddContact {
  /** Opens a dialog for the relation to the new contact. */
  add: (person: PersonHit) => void;
  /**
   * Returns the person with their relation to the user, even if the contact request was just sent. In the
   * list of contacts, the relation defaults to friend.
   */
  withRelation: (person: PersonHit, list: PeopleRelation) => PersonHit;
  modal: ReactNode;
}

/** Contact requests from a list of people. Render `modal` in the list. Only for `observer` components. */
export function useAddContact(): AddContact {
  const store = useNetworkStore();
  const [userId, setUserId] = useState(0);
  const [isOpen, setOpen] = useState(false);
  return {
    add(person) {
      setUserId(person.userId);
      setOpen(true);
    },
    withRelation: (person, list) => ({
      ...person,
      relation:
        store.relations[person.userId] ?? person.relation ?? (list === 'contacts' ? 'FRIEND' : undefined),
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
