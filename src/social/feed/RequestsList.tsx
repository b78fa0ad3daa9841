import { observer } from 'mobx-react-lite';
import { PagerList } from '@/kit/lists/PagerList';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { NotFound } from '@/ui/lists/NotFound';
import { RequestNotificationCard } from '@/ui/notifications/RequestNotificationCard';
import { useLinkedRequest } from './useLinkedRequest';
import './RequestsList.css';

/** Pending requests. The request from an opened link comes first. */
export const RequestsList = observer(function RequestsList() {
  const { requests } = NotificationStore;
  const linked = useLinkedRequest();
  const first = linked && requests.data.find(linked.matches);
  return (
    <>
      {first && (
        <div className="RequestsList--asked">
          <RequestNotificationCard key={first.id} {...first} />
        </div>
      )}
      <PagerList
        isRefreshed
        pager={requests}
        isShown={(item) => item !== first}
        renderItem={({ item }) => <RequestNotificationCard key={item.id} {...item} />}
        renderEmpty={() => (first ? null : <NotFound message="Requests.empty" />)}
      />
    </>
  );
});
