import { observer } from 'mobx-react-lite';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { useCreateGroup } from '@/kit/useCreateGroup';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { CardSkeletons } from '../../cards/CardSkeletons';
import { InfiniteCardGrid } from '../../cards/InfiniteCardGrid';
import { SharingCardChooser } from '../../cards/SharingCardChooser';
import { withQueryParams } from '../../data/withQueryParams';
import { useShowNotification } from '../../Notification';
import { SearchControls } from '../SearchControls';
import { SearchResultPlaceHolder } from '../SearchResultPlaceHolder';
import { allowedValues, SEARCH_FILTERS, SORT_PROPS } from '../searchOptions';
import type { OpenResults } from '../useOpenResults';
import { useSearch } from '../useSearch';
import { useSearchQuery } from '../useSearchQuery';
import { useSearchTexts } from '../useSearchTexts';
import { CreateGroupBanner } from './CreateGroupBanner';
import './SearchGroupsPage.css';

/** Groups without a free slot, for who has seen the others. */
function FullGroups({ query }: { query: string }) {
  const { t } = useSearchTexts();
  const notify = useShowNotification();
  const refuse = () => notify('warning', t('notifications-completed-group'));
  return (
    <InfiniteCardGrid<SharingPostHit>
      query={withQueryParams(query, { onlyCompleted: true })}
      fallback={<CardSkeletons />}
      renderItem={({ item }) => (
        <SharingCardChooser
          key={item.sharingPostId}
          post={item}
          noOpacity
          onClickPost={refuse}
          onClickPostAdmin={refuse}
        />
      )}
    />
  );
}

/** The groups that fit what is searched for. */
export const SearchGroupsPage = observer(function SearchGroupsPage({ openGroup, openAdmin }: OpenResults) {
  const navigateToUrl = useNavigateToUrl();
  const create = useCreateGroup({ navigateToUrl });
  const { props, marketCountry, setParameters, ...search } = useSearch();
  const filters = allowedValues(search.filters, SEARCH_FILTERS);
  const query = useSearchQuery({ filters });
  return (
    <>
      <SearchControls
        value={[...filters, ...props]}
        sorts={SORT_PROPS}
        filters={SEARCH_FILTERS}
        onSort={(name) => setParameters({ props: name, direction: 'desc' })}
        onFilter={(name, isChosen) =>
          setParameters({ filters: [...filters.filter((one) => one !== name), ...(isChosen ? [name] : [])] })
        }
      />
      {marketCountry === undefined ? (
        <CardSkeletons />
      ) : (
        <InfiniteCardGrid<SharingPostHit>
          query={query}
          fallback={<CardSkeletons />}
          renderEmpty={() => <SearchResultPlaceHolder />}
          renderItem={({ item }) => (
            <SharingCardChooser
              key={item.sharingPostId}
              post={item}
              noOpacity
              onClickPost={openGroup}
              onClickPostAdmin={openAdmin}
            />
          )}
          end={
            <div className="SearchGroupsPage--end">
              {create && <CreateGroupBanner onClick={create} />}
              <FullGroups query={query} />
            </div>
          }
        />
      )}
    </>
  );
});
