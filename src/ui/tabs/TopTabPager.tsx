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
  /** The tabs: the last part of each one's address, and what it is called. */
  routes: readonly { key: string; title: string }[];
  /** The address of the page that the tabs divide, such as "/account". */
  target: string;
  /** The tab that the address names; the first one when there is none of that name. */
  route?: string;
  /** The page also shows what has no tab: none is marked then. */
  hasOthers?: boolean;
  renderScene: (key: string) => ReactNode;
  /** Of the strip. */
  className?: string;
  /** Counts by tab. */
  badge?: Readonly<Record<string, number | undefined>>;
}

/** A strip of tabs over the parts of a page, each with an address of its own. */
export const TopTabPager = observer(function TopTabPager({
  routes,
  target,
  route: asked,
  hasOthers = false,
  renderScene,
  className,
  badge,
}: TopTabPagerProps) {
  const isWide = useIsWide();
  const id = useId();
  const named = routes.find(({ key }) => key === asked) ?? (hasOthers ? undefined : routes[0]);
  const route = named?.key ?? '';
  // A press shows its tab at once; with every change of address the address decides.
  const [shown, setShown] = useState(route);
  const [addressed, setAddressed] = useState(route);
  if (route !== addressed) {
    setAddressed(route);
    setShown(route);
  }

  useEffect(() => TabViewStore.init(target, shown), [target, shown]);

  const press = (key: string) => {
    setShown(key);
    TabViewStore.push(key);
    const here = NavigationStore.route;
    NavigationStore.topTab(`${here === target ? here : here.replace(/\/\w+$/, '')}/${key}`);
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
