import { observer } from 'mobx-react-lite';
import { useId } from 'react';
import { runtimeKey } from '@/i18n/Texts';
import { ChevronDownIcon } from '@/icons/ChevronDownIcon';
import { helperIdOf, labelIdOf, valueIdOf } from '@/kit/fields/OutlinedField';
import { valueAt } from '@/lib/valueAt';
import { AppShellStore } from '@/stores/AppShellStore';
import type { DropdownOption, DropdownSheet } from '@/stores/DropdownSheet';
import { Text } from '../text/Text';
import type { BoundStore } from './BoundStore';
import { FieldFrame, type FrameProps } from './FieldFrame';
import { failedRule } from './fieldChecks';
import { type FieldRules, Validator } from './Validator';
import '@/kit/fields/SelectField.css';

interface DropdownProps extends FrameProps {
  store?: BoundStore;
  /** Dotted path of the value in `store`. */
  entry?: string;
  data?: readonly DropdownOption[];
  /** Text key or literal text. */
  placeholder?: string;
  /** True disables the field. A list disables the options with these `output` values. */
  disabled?: boolean | readonly unknown[];
  callback?: () => void;
  /** Called instead of opening or closing the options. */
  onToggleSelector?: () => void;
  validator?: FieldRules;
  /** Set after a failed submit. Marks a missing choice. */
  isSubmitted?: boolean;
}

/** Select field whose options open in the `DropdownModal`. */
export const Dropdown = observer(function Dropdown(props: DropdownProps) {
  const { store, entry = '', data = [], placeholder, disabled, callback, onToggleSelector } = props;
  const { title, inject, tooltip, half, className, validator, isSubmitted } = props;
  const id = useId();
  const currentValue = valueAt(store, entry);
  const chosenLabel = data.find(({ output }) => output !== undefined && output === currentValue)?.input;
  const isLocked = disabled === true;
  const label = chosenLabel ?? (isLocked ? undefined : placeholder) ?? '';
  const rule = failedRule(store, entry) ?? (isSubmitted ? validator : undefined);
  const isInvalid = Validator.isBroken(rule, store, entry);

  const toggle = () => {
    const { dropdown } = AppShellStore;
    if (onToggleSelector) onToggleSelector();
    else if (dropdown.visible) AppShellStore.set('dropdown', { ...dropdown, visible: false });
    else AppShellStore.set('dropdown', { ...props, visible: true, onPressItem: choose });
  };

  const choose: DropdownSheet['onPressItem'] = (output, itemCallback) => {
    store?.set(entry, output);
    itemCallback?.();
    toggle();
    callback?.();
  };

  return (
    <FieldFrame
      {...{ title, inject, tooltip, half, className }}
      id={id}
      error={isInvalid}
      disabled={isLocked}
      helperText={
        isInvalid && (
          <span className="HelpText--error">
            <Text id="LoginOrSignup.Errors.required" />
          </span>
        )
      }
      endAdornment={!isLocked && <ChevronDownIcon className="SelectField--arrow" />}
    >
      <button
        type="button"
        id={id}
        className="FieldValue"
        data-empty={label ? undefined : true}
        disabled={isLocked}
        aria-haspopup="dialog"
        aria-invalid={isInvalid || undefined}
        aria-describedby={helperIdOf(id)}
        aria-labelledby={`${labelIdOf(id)} ${valueIdOf(id)}`}
        onClick={toggle}
      >
        <span id={valueIdOf(id)} data-example={chosenLabel === undefined || undefined}>
          <Text id={runtimeKey(label)} value={label} />
        </span>
      </button>
    </FieldFrame>
  );
});
