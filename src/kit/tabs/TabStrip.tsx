import { type KeyboardEvent, type ReactNode, useEffect, useRef } from 'react';
import { classNames } from '../classNames';
import './TabStrip.css';

interface TabStripProps {
  tabs: readonly { key: string; title: string; badge?: ReactNode }[];
  open: string;
  onPress: (key: string) => void;
  /** Prefix of the tabs' ids, for `aria-labelledby` of the panel. */
  id?: string;
  className?: string;
}

function moveByKey(event: KeyboardEvent<HTMLElement>) {
  const tabs = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="tab"]')];
  const currentIndex = tabs.indexOf(document.activeElement as HTMLElement);
  const nextTab = {
    ArrowRight: tabs[(currentIndex + 1) % tabs.length],
    ArrowLeft: tabs.at(currentIndex - 1),
    Home: tabs[0],
    End: tabs.at(-1),
  }[event.key];
  if (!nextTab) return;
  event.preventDefault();
  nextTab.focus();
}

/** Scrolls the strip to the open tab. Unlike `scrollIntoView`, doesn't scroll the page. */
function showOpenTab(strip: HTMLElement | null) {
  const tab = strip?.querySelector<HTMLElement>('[aria-selected="true"]');
  if (strip && tab) strip.scrollLeft = tab.offsetLeft - (strip.clientWidth - tab.offsetWidth) / 2;
}

export function TabStrip({ tabs, open, onPress, id = '', className }: TabStripProps) {
  const strip = useRef<HTMLDivElement>(null);
  // Changes with the language, and so do the widths of the tabs.
  const titles = tabs.map(({ title }) => title).join();
  const focusableKey = (tabs.find(({ key }) => key === open) ?? tabs[0])?.key;
  // biome-ignore lint/correctness/useExhaustiveDependencies: both change the position of the open tab
  useEffect(() => showOpenTab(strip.current), [open, titles]);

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
          tabIndex={key === focusableKey ? 0 : -1}
          onClick={() => onPress(key)}
        >
          {title}
          {badge}
        </button>
      ))}
    </div>
  );
}
