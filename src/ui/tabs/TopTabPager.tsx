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
  route: requested,
  hasOthers = false,
  renderScene,
  className,
  badge,
}: TopTabPagerProps) {
  const isWide = useIsWide();
  const id = useId();
  const current = routes.find(({ key }) => key === requested) ?? (hasOthers ? undefined : routes[0]);
  const route = current?.key ?? '';
  // A click selects its tab immediately, before the route changes. Each route change overrides the selection.
  const [shown, setShown] = useState(route);
  const [lastRoute, setLastRoute] = useState(route);
  if (route !== lastRoute) {
    setLastRoute(route);
    setShown(route);
  }

  useEffect(() => TabViewStore.init(target, shown), [target, shown]);

  const press = (key: string) => {
    setShown(key);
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
        open={shown}
        onPress={press}
        tabs={routes.map((tab) => ({
          key: tab.key,
          title: nameOf(tab),
          badge: isWide && badge && <CounterBadge relative value={badge[tab.key]} />,
        }))}
      />
      <div
        className="TopTabPager--scene"
        role="tabpanel"
        aria-labelledby={shown ? `${id}${shown}` : undefined}
      >
        {renderScene(shown)}
      </div>
    </>
  );
});
