import { observer } from 'mobx-react-lite';
import { wasGroupHidden } from '@/services/groups/isGroupHidden';
import { readHits } from '@/services/groups/readHits';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { CardSkeletons } from '../../cards/CardSkeletons';
import { InfiniteCardGrid } from '../../cards/InfiniteCardGrid';
import { SharingCardChooser } from '../../cards/SharingCardChooser';
import { withQueryParams } from '../../data/withQueryParams';
import { useGroupActions, useOpenGroups } from '../../useGroupActions';
import { SearchControls } from '../SearchControls';
import { SearchResultPlaceHolder } from '../SearchResultPlaceHolder';
import { allowedValues, SEARCH_FILTERS, SORT_PROPS } from '../searchOptions';
import { useSearch } from '../useSearch';
import { useSearchQuery } from '../useSearchQuery';
import { CreateGroupBanner } from './CreateGroupBanner';
import './SearchGroupsPage.css';

export const SearchGroupsPage = observer(function SearchGroupsPage() {
  const handlers = useOpenGroups();
  const fullGroupHandlers = useGroupActions();
  const { props, marketCountry, setParameters, ...search } = useSearch();
  const filters = allowedValues(search.filters, SEARCH_FILTERS);
  const query = useSearchQuery({ filters });
  const gridProps = {
    read: readHits,
    keep: ({ sharingPostId }: SharingPostHit) => !wasGroupHidden(sharingPostId),
    fallback: <CardSkeletons />,
  };
  const renderCardWith =
    ({ openGroup, openAdmin }: ReturnType<typeof useOpenGroups>) =>
    ({ item }: { item: SharingPostHit }) => (
      <SharingCardChooser
        key={item.sharingPostId}
        post={item}
        noOpacity
        onClickPost={openGroup}
        onClickPostAdmin={openAdmin}
      />
    );
  return (
    <>
      <SearchControls
        value={[...filters, ...props]}
        sorts={SORT_PROPS}
        filters={SEARCH_FILTERS}
        onSort={(name) => setParameters({ props: name, direction: 'desc' })}
        onFilter={(name, isChosen) =>
          // Reads the current filters from the URL: several clicks may precede the next render.
          setParameters(({ list }) => {
            const others = list('filters').filter((one) => one !== name);
            return { filters: isChosen ? [...others, name] : others };
          })
        }
      />
      {marketCountry === undefined ? (
        <CardSkeletons />
      ) : (
        <InfiniteCardGrid<SharingPostHit>
          {...gridProps}
          query={query}
          renderItem={renderCardWith(handlers)}
          renderEmpty={() => <SearchResultPlaceHolder />}
          end={
            <div className="SearchGroupsPage--end">
              <CreateGroupBanner />
              {/* Full groups follow the open ones. */}
              <InfiniteCardGrid<SharingPostHit>
                {...gridProps}
                query={withQueryParams(query, { onlyCompleted: true })}
                renderItem={renderCardWith(fullGroupHandlers)}
              />
            </div>
          }
        />
      )}
    </>
  );
});
