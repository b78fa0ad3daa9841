import { observer } from 'mobx-react-lite';
import { type KeyboardEvent, type ReactNode, useEffect, useId, useRef, useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import { classNames } from '@/kit/classNames';
import { useIsWide } from '@/kit/useIsWide';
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
  renderScene: (key: string) => ReactNode;
  /** Of the strip. */
  className?: string;
  /** Counts by tab. */
  badge?: Readonly<Record<string, number | undefined>>;
}

/** Arrows, Home and End go through the tabs, as in every strip of tabs. */
function moveByKey(event: KeyboardEvent<HTMLElement>) {
  const tabs = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="tab"]')];
  const from = tabs.indexOf(document.activeElement as HTMLElement);
  const next = {
    ArrowRight: tabs[(from + 1) % tabs.length],
    ArrowLeft: tabs.at(from - 1),
    Home: tabs[0],
    End: tabs.at(-1),
  }[event.key];
  if (!next) return;
  event.preventDefault();
  next.focus();
}

/** Scrolls the strip alone: the page stays where it is. */
function showOpenTab(strip: HTMLElement | null) {
  const tab = strip?.querySelector<HTMLElement>('[aria-selected="true"]');
  if (strip && tab) strip.scrollLeft = tab.offsetLeft - (strip.clientWidth - tab.offsetWidth) / 2;
}

/** A strip of tabs over the parts of a page, each with an address of its own. */
export const TopTabPager = observer(function TopTabPager({
  routes,
  target,
  route: named,
  renderScene,
  className,
  badge,
}: TopTabPagerProps) {
  const isWide = useIsWide();
  const id = useId();
  const strip = useRef<HTMLDivElement>(null);
  const route = (routes.find(({ key }) => key === named) ?? routes[0])?.key ?? '';
  // A press shows its tab at once; with every change of address the address decides.
  const [shown, setShown] = useState(route);
  const [addressed, setAddressed] = useState(route);
  if (route !== addressed) {
    setAddressed(route);
    setShown(route);
  }

  useEffect(() => TabViewStore.init(target, shown), [target, shown]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another tab is open, or its name has come in another language
  useEffect(() => showOpenTab(strip.current), [shown, LanguageStore.l]);

  const press = (key: string) => {
    setShown(key);
    TabViewStore.push(key);
    TabViewStore.set('active', key);
    const here = NavigationStore.route;
    NavigationStore.topTab(`${here === target ? here : here.replace(/\/\w+$/, '')}/${key}`);
  };

  const nameOf = ({ key, title }: (typeof routes)[number]) =>
    (!isWide && LanguageStore.get(runtimeKey(`NotificationsPager.${key.toLowerCase()}`))) || title;

  return (
    <>
      <div ref={strip} className={classNames('TopTabPager', className)} role="tablist" onKeyDown={moveByKey}>
        {routes.map((tab) => (
          <button
            key={tab.key}
            type="button"
            role="tab"
            id={`${id}${tab.key}`}
            className="TopTabPager--tab"
            aria-selected={tab.key === shown}
            tabIndex={tab.key === shown ? 0 : -1}
            onClick={() => press(tab.key)}
          >
            {nameOf(tab)}
            {isWide && badge && <CounterBadge relative value={badge[tab.key]} />}
          </button>
        ))}
      </div>
      <div className="TopTabPager--scene" role="tabpanel" aria-labelledby={`${id}${shown}`}>
        {renderScene(shown)}
      </div>
    </>
  );
});
