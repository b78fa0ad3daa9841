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
  /** Target path. Entries without one call `onPress`. */
  to?: string;
  onPress?: () => void;
  count?: number;
}

interface HeaderMenuProps {
  entries: readonly MenuEntry[];
  navigateToUrl: (path: string) => void;
  /** Trigger of the menu. Clicking a button opens the menu; clicking a link navigates and closes it. */
  children: (isOpen: boolean) => ReactNode;
}

const isMouse = ({ pointerType }: PointerEvent) => pointerType === 'mouse';

/** Dropdown menu of the header. Opens on hover, click and focus. */
export const HeaderMenu = observer(function HeaderMenu({
  entries,
  navigateToUrl,
  children,
}: HeaderMenuProps) {
  const [isOpen, setOpen] = useState(false);
  const area = useRef<HTMLDivElement>(null);
  // After a click on a link or an entry, the menu stays closed until the pointer has left.
  const isSuppressed = useRef(false);

  // Closes the menu on a tap elsewhere, which doesn't always move the focus on touch screens.
  useEffect(() => {
    if (!isOpen) return undefined;
    const closeByPress = ({ target }: Event) => area.current?.contains(target as Node) || setOpen(false);
    window.addEventListener('pointerdown', closeByPress);
    return () => window.removeEventListener('pointerdown', closeByPress);
  }, [isOpen]);

  // Ignores a `blur` without a `relatedTarget`: Safari also sends it when an entry is clicked.
  const closeByBlur = ({ currentTarget, relatedTarget }: FocusEvent) =>
    !relatedTarget || currentTarget.contains(relatedTarget) || setOpen(false);
  const closeByKey = ({ key, currentTarget }: KeyboardEvent) => {
    if (key !== 'Escape' || !isOpen) return;
    // The focused entry is removed, so the focus returns to the trigger.
    currentTarget.querySelector<HTMLElement>('a, button')?.focus();
    setOpen(false);
  };
  // Opens the menu on click too, as Safari doesn't focus a clicked button. Clicks on a link or an entry close
  // it.
  const handleClick = ({ target }: MouseEvent) => {
    isSuppressed.current = Boolean((target as Element).closest('a, li'));
    setOpen(!isSuppressed.current);
  };
  // Called on `pointermove`, as `pointerenter` also fires when the header appears under a resting pointer.
  const openByMouse = (event: PointerEvent) => isMouse(event) && !isSuppressed.current && setOpen(true);
  const closeByMouse = (event: PointerEvent) => {
    if (!isMouse(event)) return;
    isSuppressed.current = false;
    setOpen(false);
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the interactive elements are the links and buttons inside
    <div
      ref={area}
      className="HeaderMenu"
      onPointerMove={openByMouse}
      onPointerLeave={closeByMouse}
      onFocus={() => setOpen(true)}
      onBlur={closeByBlur}
      onClick={handleClick}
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
