import { observer } from 'mobx-react-lite';
import {
  type FocusEvent,
  type KeyboardEvent,
  type MouseEvent,
  type PointerEvent,
  type ReactNode,
  useEffect,
  useRef,
  useState,
} from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { TextKey } from '@/i18n/Texts';
import { HostLink } from '@/kit/buttons/HostLink';
import { CounterBadge } from '@/ui/text/CounterBadge';
import './HeaderMenu.css';

export interface MenuEntry {
  id: TextKey;
  /** Where it leads, unless it does something itself. */
  to?: string;
  onPress?: () => void;
  /** Counts what waits there. */
  count?: number;
}

interface HeaderMenuProps {
  entries: readonly MenuEntry[];
  navigateToUrl: (address: string) => void;
  /** What the menu hangs on: a button opens it when pressed, a link closes it, as it leads elsewhere. */
  children: (isOpen: boolean) => ReactNode;
}

const isMouse = ({ pointerType }: PointerEvent) => pointerType === 'mouse';

/** Hangs a menu on a part of the header: it opens by pointing, by a tap and by keyboard. */
export const HeaderMenu = observer(function HeaderMenu({
  entries,
  navigateToUrl,
  children,
}: HeaderMenuProps) {
  const [isOpen, setOpen] = useState(false);
  const area = useRef<HTMLDivElement>(null);
  // Whoever has chosen sees the menu again when the pointer comes anew.
  const isDone = useRef(false);

  // A tap elsewhere moves no focus on every phone and tablet.
  useEffect(() => {
    if (!isOpen) return undefined;
    const closeByPress = ({ target }: Event) => area.current?.contains(target as Node) || setOpen(false);
    window.addEventListener('pointerdown', closeByPress);
    return () => window.removeEventListener('pointerdown', closeByPress);
  }, [isOpen]);

  // In Safari a press on an entry takes the focus, too, and gives it to nothing.
  const leave = ({ currentTarget, relatedTarget }: FocusEvent) =>
    !relatedTarget || currentTarget.contains(relatedTarget) || setOpen(false);
  const closeByKey = ({ key, currentTarget }: KeyboardEvent) => {
    if (key !== 'Escape' || !isOpen) return;
    // The entry that has the focus goes: it returns to what the menu hangs on.
    currentTarget.querySelector<HTMLElement>('a, button')?.focus();
    setOpen(false);
  };
  // Safari focuses no button that is tapped. Whoever has gone on or has chosen is done.
  const followPress = ({ target }: MouseEvent) => {
    isDone.current = Boolean((target as Element).closest('a, li'));
    setOpen(!isDone.current);
  };
  // A header that appears under a pointer at rest opens nothing.
  const point = (event: PointerEvent) => isMouse(event) && !isDone.current && setOpen(true);
  const goAway = (event: PointerEvent) => {
    if (!isMouse(event)) return;
    isDone.current = false;
    setOpen(false);
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: what can be pressed in it are links and buttons
    <div
      ref={area}
      className="HeaderMenu"
      onPointerMove={point}
      onPointerLeave={goAway}
      onFocus={() => setOpen(true)}
      onBlur={leave}
      onClick={followPress}
      onKeyDown={closeByKey}
    >
      {children(isOpen)}
      {isOpen && (
        <ul className="HeaderMenu--entries">
          {entries.map(({ id, to, onPress, count }) => {
            const content = (
              <>
                {LanguageStore.get(id)}
                <CounterBadge relative value={count} />
              </>
            );
            return (
              <li key={id}>
                {to ? (
                  <HostLink to={to} navigateToUrl={navigateToUrl}>
                    {content}
                  </HostLink>
                ) : (
                  <button type="button" onClick={onPress}>
                    {content}
                  </button>
                )}
              </li>
            );
          })}
        </ul>
      )}
    </div>
  );
});
