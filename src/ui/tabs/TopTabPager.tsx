import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useId, useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { TabStrip } from '@/kit/tabs/TabStrip';
import { NavigationStore } from '@/stores/NavigationStore';
import { TabViewStore } from '@/stores/TabViewStore';
import { CounterBadge } from '../text/CounterBadge';
import './TopTabPager.css';

interface TopTabPagerProps {
  /** The key of a tab is the last segment of its route. */
  routes: readonly { key: string; title: string }[];
  /** Route of the page with the tabs, such as "/account". */
  target: string;
  /** Key of the current tab, from the route. Defaults to the first tab. */
  route?: string;
  /** Selects no tab, rather than the first, if `route` matches none. */
  hasOthers?: boolean;
  renderScene: (key: string) => ReactNode;
  /** Class of the tab strip. */
  className?: string;
  badge?: Readonly<Record<string, number | undefined>>;
}

/** Tab strip with the content of the selected tab. Each tab has its own route. */
export const TopTabPager = observer(function TopTabPager({
  routes,
  target,
  route: requestedKey,
  hasOthers = false,
  renderScene,
  className,
  badge,
}: TopTabPagerProps) {
  const isWide = useIsWide();
  const id = useId();
  const currentTab = routes.find(({ key }) => key === requestedKey) ?? (hasOthers ? undefined : routes[0]);
  const routeKey = currentTab?.key ?? '';
  // A click selects its tab immediately, before the route changes. Each route change overrides the selection.
  const [selectedKey, setSelectedKey] = useState(routeKey);
  const [lastRouteKey, setLastRouteKey] = useState(routeKey);
  if (routeKey !== lastRouteKey) {
    setLastRouteKey(routeKey);
    setSelectedKey(routeKey);
  }

  useEffect(() => TabViewStore.init(target, selectedKey), [target, selectedKey]);

  const selectTab = (key: string) => {
    setSelectedKey(key);
    TabViewStore.push(key);
    const currentRoute = NavigationStore.route;
    NavigationStore.topTab(
      `${currentRoute === target ? currentRoute : currentRoute.replace(/\/\w+$/, '')}/${key}`,
    );
  };

  const nameOf = ({ key, title }: (typeof routes)[number]) =>
    (!isWide && LanguageStore.get(runtimeKey(`NotificationsPager.${key.toLowerCase()}`))) || title;

  return (
    <>
      <TabStrip
        id={id}
        className={className}
        open={selectedKey}
        onPress={selectTab}
        tabs={routes.map((tab) => ({
          key: tab.key,
          title: nameOf(tab),
          badge: isWide && badge && <CounterBadge relative value={badge[tab.key]} />,
        }))}
      />
      <div
        className="TopTabPager--scene"
        role="tabpanel"
        aria-labelledby={selectedKey ? `${id}${selectedKey}` : undefined}
      >
        {renderScene(selectedKey)}
      </div>
    </>
  );
});
