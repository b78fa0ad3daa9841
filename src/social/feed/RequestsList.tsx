import { observer } from 'mobx-react-lite';
import { Translate } from '@/i18n/Translate';
import { ContactSkeletonRow } from '@/kit/lists/ContactSkeletonRow';
import { PagerList } from '@/kit/lists/PagerList';
import { Skeletons } from '@/kit/lists/Skeletons';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { NotFound } from '@/ui/lists/NotFound';
import { RequestNotificationCard } from '@/ui/notifications/RequestNotificationCard';
import { useAskedRequest } from './useAskedRequest';
import './RequestsList.css';

/** The requests that wait for a yes or no. The one that a link is about stands first. */
export const RequestsList = observer(function RequestsList() {
  const { requests } = NotificationStore;
  const asked = useAskedRequest();
  // Nothing may move under the finger of somebody who is about to answer.
  if (asked?.state === 'looked for') return <Skeletons of={ContactSkeletonRow} />;
  if (asked?.state === 'unknown')
    return <ConnectionError failure={requests.failure} onPress={asked.lookAgain} />;
  const first = asked && requests.data.find(asked.isIt);
  const isGone = asked?.state === 'gone';
  return (
    <>
      {first && (
        <div className="RequestsList--asked">
          <RequestNotificationCard key={first.id} {...first} />
        </div>
      )}
      {isGone && (
        <p className="RequestsList--gone" role="status">
          <Translate name="RequestsList.gone" />
        </p>
      )}
      <PagerList
        isRefreshed={!asked}
        pager={requests}
        isShown={(item) => item !== first}
        renderItem={({ item }) => <RequestNotificationCard key={item.id} {...item} />}
        renderEmpty={() => (first || isGone ? null : <NotFound message="Requests.empty" />)}
      />
    </>
  );
});
