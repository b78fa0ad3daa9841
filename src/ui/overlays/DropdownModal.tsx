import { observer } from 'mobx-react-lite';
import { runtimeKey } from '@/i18n/Texts';
import { OptionSheet } from '@/kit/fields/OptionSheet';
import { valueAt } from '@/lib/valueAt';
import { AppShellStore } from '@/stores/AppShellStore';
import type { DropdownOption } from '@/stores/DropdownSheet';
import { Icon } from '../pictures/Icon';
import { Text } from '../text/Text';

const close = () => AppShellStore.set('dropdown', { ...AppShellStore.dropdown, visible: false });

/** Options of the open `Dropdown`. */
const DropdownModal = observer(function DropdownModal() {
  const {
    visible,
    title,
    inject,
    placeholder,
    data = [],
    store,
    entry,
    disabled,
    onPressItem,
  } = AppShellStore.dropdown;
  const currentValue = valueAt(store, entry ?? '');
  const isDisabled = (option: DropdownOption) =>
    Array.isArray(disabled) ? disabled.includes(option.output) : Boolean(option.disabled);

  return (
    <OptionSheet
      open={Boolean(visible)}
      onClose={close}
      title={title && <Text id={title} value={title} inject={inject} />}
      aria-label={placeholder}
      options={data.map((option) => ({
        label: <Text id={runtimeKey(option.input)} value={option.input} />,
        icon: typeof option.icon === 'string' ? <Icon name={option.icon} /> : option.icon,
        disabled: isDisabled(option),
      }))}
      chosen={data.findIndex(({ output }) => output !== undefined && output === currentValue)}
      onChoose={(index) => onPressItem?.(data[index]?.output, data[index]?.callback)}
    />
  );
});

export default DropdownModal;
