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
const singularKeys = { requests: 'request', notifications: 'notification' } as const;

const NotificationsPager = observer(function NotificationsPager({ route }: { route: string | undefined }) {
  // Both lists are loaded, because the tabs show their lengths.
  useLoadedList(NotificationStore.requests);
  useLoadedList(NotificationStore.notifications);
  const titleOf = (key: (typeof keys)[number]) => {
    const { isSuccess, length } = NotificationStore[key];
    const title = LanguageStore.get(`NotificationsPager.${length === 1 ? singularKeys[key] : key}`);
    // Without a response, the number is unknown.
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
