import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { Translate } from '@/i18n/Translate';
import { FindYourFriendsBanner } from '@/kit/friends/FindYourFriendsBanner';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { notRecorded } from '@/kit/notRecorded';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { type ContactList, idOf } from '@/stores/contacts/ContactItem';
import { ContactStore } from '@/stores/contacts/ContactStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { TextButton } from '@/ui/buttons/TextButton';
import { Screen } from '@/ui/page/Screen';
import { UserAvatarStrip } from '@/ui/people/UserAvatarStrip';
import { Text } from '@/ui/text/Text';
import { ContactRow } from './ContactRow';
import './Contacts.css';

const FIND_FRIENDS = '/contacts';

const Friends = observer(function Friends() {
  const { items, count } = ContactStore.preview.contacts;
  const users = items.map((contact) => ({
    ...contact,
    id: idOf(contact),
    imagePath: contact.userImage || contact.imagePath,
  }));
  return (
    <UserAvatarStrip
      users={users}
      title={
        <Translate
          name="Contacts.friends_v2"
          values={{ friends: count }}
          tags={{ 1: <span className="Contacts--count" /> }}
        />
      }
      onSeeAll={() => NavigationStore.stack('/social/contacts')}
    />
  );
});

interface SectionProps {
  list: 'requests' | 'suggestions';
  /** Route of the full list. */
  to: string;
  people: ContactList;
  /** Height of the content above, in rows. */
  rowsAbove: number;
  empty: TextKey;
}

const Section = observer(function Section({ list, to, people, rowsAbove, empty }: SectionProps) {
  return (
    <section className="Contacts--section">
      <header>
        <h2>
          <Text id={`Contacts.${list}`} inject={[people.count ?? 0]} />
        </h2>
        <TextButton id="Contacts.seeAll" onPress={() => NavigationStore.stack(to)} />
      </header>
      {people.items.length > 0 ? (
        people.items.map((person, index) => (
          <ContactRow key={idOf(person)} index={rowsAbove + index} person={person} list={list} />
        ))
      ) : (
        <p>
          <Text id={empty} />
        </p>
      )}
    </section>
  );
});

const Contacts = observer(function Contacts() {
  const { preview, status, failure, getPreview } = ContactStore;
  const { requests, suggestions } = preview;
  useEffect(() => {
    void ContactStore.getPreview();
  }, []);
  useOnPageFocus(getPreview);

  // Loaded data stays visible during a refresh and after a failed one.
  const isLoaded = requests.count !== null;
  if (!isLoaded)
    return (
      <Screen
        wide
        titleLine
        noBack
        isLoading
        failure={status.preview === 'ERROR' && failure}
        onRetry={getPreview}
      />
    );
  // The friends appear with the first one, and are about as high as two rows.
  const friendRows = preview.contacts.items.length > 0 ? 2 : 0;
  const hasOnlySentRequests = requests.items.length === 0 && requests.count !== 0;
  return (
    <Screen wide titleLine noBack>
      <div className="Contacts" {...notRecorded}>
        <Friends />
        {isRouteOpen(FIND_FRIENDS) && (
          <FindYourFriendsBanner onClick={() => NavigationStore.stack(FIND_FRIENDS)} />
        )}
        <div className="Contacts--sections">
          <Section
            list="requests"
            to={hasOnlySentRequests ? '/social/invited' : '/social/incoming'}
            people={requests}
            rowsAbove={friendRows}
            empty={hasOnlySentRequests ? 'Contacts.onlySent' : 'Contacts.noIncoming'}
          />
          <Section
            list="suggestions"
            to="/social/suggestions"
            people={suggestions}
            rowsAbove={friendRows + requests.items.length}
            empty="Contacts.noSuggestions"
          />
        </div>
      </div>
    </Screen>
  );
});

export default Contacts;
