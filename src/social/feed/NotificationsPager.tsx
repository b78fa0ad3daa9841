import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import { useLoadedList } from '@/kit/lists/useLoadedList';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { Screen } from '@/ui/page/Screen';
import { TopTabPager } from '@/ui/tabs/TopTabPager';
import { NotificationsList } from './NotificationsList';
import { RequestsList } from './RequestsList';

const tabs = { requests: RequestsList, notifications: NotificationsList };
const keys = ['requests', 'notifications'] as const;
const single = { requests: 'request', notifications: 'notification' } as const;

/** What waits for the user's answer, and what has happened. */
const NotificationsPager = observer(function NotificationsPager({ route }: { route: string | undefined }) {
  // The titles of both tabs count what they hold.
  useLoadedList(NotificationStore.requests);
  useLoadedList(NotificationStore.notifications);
  const titleOf = (key: (typeof keys)[number]) => {
    const { isSuccess, length } = NotificationStore[key];
    const title = LanguageStore.get(`NotificationsPager.${length === 1 ? single[key] : key}`);
    // Without an answer nobody knows that there are none.
    return isSuccess || length > 0 ? `${length} ${title}` : title;
  };
  return (
    <Screen>
      <TopTabPager
        target="/feed"
        route={keys.find((key) => key === route)}
        routes={keys.map((key) => ({ key, title: titleOf(key) }))}
        renderScene={(key) => {
          const Tab = tabs[key as keyof typeof tabs];
          return <Tab />;
        }}
      />
    </Screen>
  );
});

export default NotificationsPager;
