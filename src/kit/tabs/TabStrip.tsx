import { type KeyboardEvent, type ReactNode, useEffect, useRef } from 'react';
import { classNames } from '../classNames';
import './TabStrip.css';

interface TabStripProps {
  tabs: readonly { key: string; title: string; badge?: ReactNode }[];
  /** The key of the open one, if any is. */
  open: string;
  onPress: (key: string) => void;
  /** Each tab's id begins with it, for the panel that the open one names. */
  id?: string;
  className?: string;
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

/** The names of a page's parts in a line; the open one stays in view. */
export function TabStrip({ tabs, open, onPress, id = '', className }: TabStripProps) {
  const strip = useRef<HTMLDivElement>(null);
  // Names of another language take another room.
  const names = tabs.map(({ title }) => title).join();
  /** Where the keyboard enters the strip. */
  const entrance = (tabs.find(({ key }) => key === open) ?? tabs[0])?.key;
  // biome-ignore lint/correctness/useExhaustiveDependencies: both move the open tab
  useEffect(() => showOpenTab(strip.current), [open, names]);

  return (
    <div ref={strip} className={classNames('TabStrip', className)} role="tablist" onKeyDown={moveByKey}>
      {tabs.map(({ key, title, badge }) => (
        <button
          key={key}
          type="button"
          role="tab"
          id={id + key}
          className="TabStrip--tab"
          aria-selected={key === open}
          tabIndex={key === entrance ? 0 : -1}
          onClick={() => onPress(key)}
        >
          {title}
          {badge}
        </button>
      ))}
    </div>
  );
}
