import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { PagerList } from '@/kit/lists/PagerList';
import { notRecorded } from '@/kit/notRecorded';
import { loadWithRetry } from '@/services/onServiceBack';
import { type ContactListName, idOf } from '@/stores/contacts/ContactItem';
import { ContactStore } from '@/stores/contacts/ContactStore';
import { ContactSearchField } from '@/ui/fields/ContactSearchField';
import { NotFound } from '@/ui/lists/NotFound';
import { Screen } from '@/ui/page/Screen';
import { withRouteCallback } from '@/ui/page/withRouteCallback';
import { TopTabPager } from '@/ui/tabs/TopTabPager';
import { Text } from '@/ui/text/Text';
import { ContactRow } from './ContactRow';
import './ContactsList.css';

type Target = Exclude<ContactListName, 'requests'>;

const People = observer(function People({ list, title }: { list: Target; title?: ReactNode }) {
  const { query } = ContactStore;
  const isSearched = list === 'contacts' && query !== '';
  return (
    <PagerList
      // Each search has its own list and scroll position.
      key={isSearched ? query : ''}
      name={isSearched ? 'search' : ''}
      isRefreshed={!isSearched}
      pager={isSearched ? ContactStore.searchContacts : ContactStore[list]}
      title={title}
      renderItem={({ item, index }) => (
        <ContactRow key={idOf(item)} index={index} person={item} list={list} />
      )}
      renderEmpty={() => <NotFound message={`ContactsModule.empty.${isSearched ? 'search' : list}`} />}
    />
  );
});

const Friends = observer(function Friends() {
  const { count } = ContactStore.preview.contacts;
  useEffect(() => loadWithRetry(ContactStore.getPreview), []);
  return (
    <>
      <ContactSearchField defaultValue={ContactStore.query} onChange={ContactStore.search} />
      <People
        list="contacts"
        title={
          count !== null &&
          !ContactStore.query && (
            <h2>
              <Text id={`ContactsModule.${count === 1 ? 'contact' : 'contacts'}`} inject={[count]} />
            </h2>
          )
        }
      />
    </>
  );
});

const requests = [
  { key: 'incoming', text: 'ContactsModule.received' },
  { key: 'invited', text: 'ContactsModule.sent' },
] as const;

/** Full list of contacts, requests or suggestions. */
const ContactsList = observer(function ContactsList({ target }: { target: Target }) {
  return (
    <Screen titleLine>
      <div className="ContactsList" {...notRecorded}>
        {target === 'contacts' && <Friends />}
        {target === 'suggestions' && <People list={target} />}
        {(target === 'incoming' || target === 'invited') && (
          <TopTabPager
            target="/social"
            route={target}
            routes={requests.map(({ key, text }) => ({ key, title: LanguageStore.get(text) }))}
            renderScene={(list) => <People key={list} list={list as Target} />}
          />
        )}
      </div>
    </Screen>
  );
});

export default withRouteCallback(ContactsList, () => ContactStore.search(''));
