import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useRef } from 'react';
import { valueAt } from '@/services/valueAt';
import { AppShellStore } from '@/shell/AppShellStore';
import { DropdownItem } from './DropdownItem';
import { Overlay } from './Overlay';
import { OverlayCard } from './OverlayCard';
import './DropdownModal.css';

export interface DropdownOption {
  /** The label: a text key, or the text itself. */
  input: string;
  /** The value that choosing it writes. */
  output?: unknown;
  icon?: ReactNode;
  disabled?: boolean;
  callback?: () => unknown;
}

/** What a dropdown field puts into `AppShellStore.dropdown` to open the sheet. */
export interface DropdownSheet {
  visible?: boolean;
  data?: readonly DropdownOption[];
  store?: object;
  /** Dotted path of the current value in `store`. */
  entry?: string;
  /** The outputs that can't be chosen; in place of the options' own marks. */
  disabled?: readonly unknown[] | boolean;
  /** Writes the choice and closes the sheet. */
  onPressItem?: (output: unknown, callback: DropdownOption['callback']) => void;
}

const close = () => AppShellStore.set('dropdown', { ...AppShellStore.dropdown, visible: false });

const Options = observer(function Options() {
  const { data = [], store, entry = '', disabled, onPressItem } = AppShellStore.dropdown as DropdownSheet;
  const list = useRef<HTMLDivElement>(null);
  const current = valueAt(store, entry);
  const active = data.find(({ output }) => output !== undefined && output === current)?.input;

  // In a long list the present choice may lie far down.
  useEffect(() => {
    list.current?.querySelector('[aria-pressed="true"]')?.scrollIntoView({ block: 'center' });
  }, []);

  return (
    <div ref={list} className="DropdownModal">
      {data.map((option, index) => (
        <DropdownItem
          // biome-ignore lint/suspicious/noArrayIndexKey: two options may read alike, and none moves
          key={index}
          input={option.input}
          icon={option.icon}
          isActive={option.input === active}
          disabled={Array.isArray(disabled) ? disabled.includes(option.output) : Boolean(option.disabled)}
          onPress={() => onPressItem?.(option.output, option.callback)}
        />
      ))}
    </div>
  );
});

/** The one sheet in which every dropdown field shows its options. */
export const DropdownModal = observer(function DropdownModal() {
  return (
    <Overlay visible={Boolean(AppShellStore.dropdown.visible)} zIndex="zi40" onRequestClose={close}>
      <OverlayCard style="lg-wp30">
        <Options />
      </OverlayCard>
    </Overlay>
  );
});
