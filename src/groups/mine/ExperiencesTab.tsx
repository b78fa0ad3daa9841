import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { InfiniteList } from '@/kit/lists/InfiniteList';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { urlPath } from '@/lib/urls';
import { NavigationStore } from '@/stores/NavigationStore';
import { NotFound } from '@/ui/lists/NotFound';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { isExperienceId } from '../experience/isExperienceId';
import { MvExperienceCard } from '../experience/MvExperienceCard';
import { SharingsStore } from '../SharingsStore';
import './ExperiencesTab.css';

const pagers = () => [SharingsStore.pending, SharingsStore.joined, SharingsStore.created];

async function load() {
  for (const pager of pagers()) await pager.refresh();
}

/** Loads the next page of the first list that isn't complete. */
async function loadMore(): Promise<unknown> {
  const pager = pagers().find(({ isBlocked }) => !isBlocked);
  const failure = await pager?.getNextPage();
  return pager?.isBlocked ? loadMore() : failure;
}

const ExperiencesTab = observer(function ExperiencesTab() {
  useEffect(() => void load(), []);
  const lists = pagers();
  const experiences = lists
    .flatMap((pager) => pager.data)
    .filter(({ details }) => isExperienceId(details.id));
  const failedPager = lists.find((pager) => pager.isError);
  const connectionError = failedPager && <ConnectionError failure={failedPager.failure} onPress={load} />;
  if (experiences.length === 0 && connectionError) return connectionError;
  if (experiences.length === 0 && !lists.every((pager) => pager.isSuccess)) return <TopProgressBar />;
  return (
    <InfiniteList
      data={experiences}
      count={lists.reduce((sum, { length }) => sum + length, 0)}
      className="ExperiencesTab"
      onEndReached={lists.every((pager) => pager.isBlocked) ? undefined : loadMore}
      renderItem={({ item: { details } }) => (
        <MvExperienceCard
          key={details.id}
          title={details.title}
          image={details.image}
          onClick={() => NavigationStore.stack(urlPath`/post/${details.id}`)}
        />
      )}
      renderEmpty={() => <NotFound message="SharingPending.empty" />}
    >
      {connectionError}
    </InfiniteList>
  );
});

export default ExperiencesTab;
