import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { PagerList } from '@/kit/lists/PagerList';
import { urlPath } from '@/lib/urls';
import { NavigationStore } from '@/stores/NavigationStore';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { Button } from '@/ui/buttons/Button';
import { NotFound } from '@/ui/lists/NotFound';
import { NotificationCard } from '@/ui/notifications/NotificationCard';
import { ActionBar } from '@/ui/page/ActionBar';
import { consumeQueryParameter } from './consumeQueryParameter';
import './NotificationsList.css';

/** From this number on, a button dismisses all notifications at once. */
const DISMISS_ALL_FROM = 4;

export const NotificationsList = observer(function NotificationsList() {
  const { notifications, readAllNotification } = NotificationStore;
  useEffect(() => {
    const sharingPostId = consumeQueryParameter('sharingPostId');
    if (sharingPostId) NavigationStore.stack(urlPath`/post/${sharingPostId}`);
  }, []);
  return (
    <>
      <PagerList
        isRefreshed
        pager={notifications}
        renderItem={({ item, index }) => (
          <NotificationCard key={item.id} {...item} index={index} cancellable />
        )}
        renderEmpty={() => <NotFound message="Notifications.empty" />}
      />
      {notifications.length >= DISMISS_ALL_FROM && (
        <ActionBar className="NotificationsList--readAll">
          <Button title="Notifications.readAll" lower color="red" outline onPress={readAllNotification} />
        </ActionBar>
      )}
    </>
  );
});
