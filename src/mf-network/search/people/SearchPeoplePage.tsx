import { observer } from 'mobx-react-lite';
import { Skeletons } from '@/kit/lists/Skeletons';
import { fetchUms } from '@/services/fetchers';
import { InfiniteCardGrid } from '../../cards/InfiniteCardGrid';
import { type PersonHit, readPeople } from '../../data/PersonHit';
import { SearchControls } from '../SearchControls';
import { SearchResultPlaceHolder } from '../SearchResultPlaceHolder';
import { allowedValues, PEOPLE_RELATIONS } from '../searchOptions';
import { useOpenResults } from '../useOpenResults';
import { useSearch } from '../useSearch';
import { useSearchQuery } from '../useSearchQuery';
import { UserCard } from './UserCard';
import { UserCardSkeleton } from './UserCardSkeleton';
import { useAddContact } from './useAddContact';

/** Searches people by name: in the user's contacts, in the phone book or on the whole platform. */
export const SearchPeoplePage = observer(function SearchPeoplePage() {
  const { openPerson } = useOpenResults();
  const { filters, setParameters } = useSearch();
  const [peopleFilter = 'platform_users'] = allowedValues(filters, PEOPLE_RELATIONS);
  const { add, withRelation, modal } = useAddContact();
  const query = useSearchQuery({
    api: '/peopleNetwork/peopleSearch',
    filters: [peopleFilter],
    isForPeople: true,
  });
  return (
    <>
      <SearchControls
        value={[peopleFilter]}
        filters={PEOPLE_RELATIONS}
        isSingle
        onFilter={(name) => setParameters({ filters: name })}
      />
      <InfiniteCardGrid<PersonHit>
        query={query}
        fetcher={fetchUms}
        read={readPeople}
        fallback={<Skeletons of={UserCardSkeleton} />}
        renderEmpty={() => <SearchResultPlaceHolder />}
        renderItem={({ item }) => (
          <UserCard
            key={item.userId}
            user={withRelation(item, peopleFilter)}
            onAvatarClick={openPerson}
            onAddIconClick={add}
          />
        )}
      />
      {modal}
    </>
  );
});
