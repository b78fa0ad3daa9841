import { useEffect } from 'react';
import { PagerList } from '@/kit/lists/PagerList';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { NotFound } from '@/ui/lists/NotFound';
import { RequestNotificationCard } from '@/ui/notifications/RequestNotificationCard';
import { answerByLink } from './answerByLink';

/** The requests that wait for a yes or no. A link may have brought the answer along. */
export function RequestsList() {
  useEffect(() => {
    void answerByLink();
  }, []);
  return (
    <PagerList
      isRefreshed
      pager={NotificationStore.requests}
      renderItem={({ item }) => <RequestNotificationCard key={item.id} {...item} />}
      renderEmpty={() => <NotFound message="Requests.empty" />}
    />
  );
}
