import { observer } from 'mobx-react-lite';
import { FindYourFriendsBanner } from '@/kit/friends/FindYourFriendsBanner';
import { InfiniteList } from '@/kit/lists/InfiniteList';
import { Skeletons } from '@/kit/lists/Skeletons';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { wasGroupHidden } from '@/services/groups/isGroupHidden';
import { CardSkeletons } from '../../cards/CardSkeletons';
import { SharingCardChooser } from '../../cards/SharingCardChooser';
import type { PersonHit } from '../../data/PersonHit';
import { useNetworkMultiSearch } from '../../data/useNetworkMultiSearch';
import { withQueryParams } from '../../data/withQueryParams';
import { UserCard } from '../people/UserCard';
import { UserCardSkeleton } from '../people/UserCardSkeleton';
import { useAddContact } from '../people/useAddContact';
import { SearchResultPlaceHolder } from '../SearchResultPlaceHolder';
import type { PeopleRelation } from '../searchOptions';
import { useOpenResults } from '../useOpenResults';
import { useSearch } from '../useSearch';
import { useSearchTexts } from '../useSearchTexts';
import { SearchSection } from './SearchSection';

/** Page for importing the phone's address book. */
const CONTACTS_PATH = '/contacts';

/** First results of each kind: groups, contacts and other people. */
export const SearchAllPage = observer(function SearchAllPage() {
  const { openGroup, openAdmin, openPerson } = useOpenResults();
  const { t } = useSearchTexts();
  const navigateToUrl = useNavigateToUrl();
  const q = useSearch().q.trim();
  const { data, error, isValidating, mutate } = useNetworkMultiSearch(q);
  const { add, withRelation, modal } = useAddContact();

  if (error && !data) {
    return <ConnectionError failure={error} isRetrying={isValidating} onPress={() => mutate()} />;
  }
  if (!data) {
    return (
      <>
        <CardSkeletons />
        <Skeletons of={UserCardSkeleton} />
      </>
    );
  }

  const { contacts, phoneBookUsers, users } = data;
  const posts = data.posts.filter(({ sharingPostId }) => !wasGroupHidden(sharingPostId));
  if ([posts, contacts, phoneBookUsers, users].every(({ length }) => length === 0)) {
    return <SearchResultPlaceHolder />;
  }

  const renderPeopleSection = (relation: PeopleRelation, hits: PersonHit[]) => (
    <SearchSection
      title={t(`SearchControls.${relation}`)}
      more={hits.length > 0 ? withQueryParams('/search/people', { q, filters: relation }) : undefined}
    >
      {hits.length > 0 ? (
        <InfiniteList
          name={relation}
          data={hits}
          renderItem={({ item }) => (
            <UserCard
              key={item.userId}
              user={withRelation(item, relation)}
              onAvatarClick={openPerson}
              onAddIconClick={add}
            />
          )}
        />
      ) : (
        <FindYourFriendsBanner onClick={() => navigateToUrl(CONTACTS_PATH)} />
      )}
    </SearchSection>
  );

  return (
    <>
      {posts.length > 0 && (
        <SearchSection title={t('SearchControls.groups')} more={withQueryParams('/search/groups', { q })}>
          <InfiniteList
            data={posts}
            renderItem={({ item }) => (
              <SharingCardChooser
                key={item.sharingPostId}
                post={item}
                noOpacity
                onClickPost={openGroup}
                onClickPostAdmin={openAdmin}
              />
            )}
          />
        </SearchSection>
      )}
      {contacts.length > 0 && renderPeopleSection('contacts', contacts)}
      {(phoneBookUsers.length > 0 || isRouteOpen(CONTACTS_PATH)) &&
        renderPeopleSection('phone_book', phoneBookUsers)}
      {users.length > 0 && renderPeopleSection('platform_users', users)}
      {modal}
    </>
  );
});
