import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { valueAt } from '@/lib/valueAt';
import { AppShellStore } from '@/stores/AppShellStore';
import { DropdownItem } from './DropdownItem';
import { Overlay } from './Overlay';
import { OverlayCard } from './OverlayCard';
import './DropdownModal.css';

const close = () => AppShellStore.set('dropdown', { ...AppShellStore.dropdown, visible: false });

const Options = observer(function Options() {
  const { data = [], store, entry = '', disabled, onPressItem } = AppShellStore.dropdown;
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
