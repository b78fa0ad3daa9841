import { type ReactNode, useState } from 'react';
import { ChevronDownIcon } from '@/icons/ChevronDownIcon';
import { ChevronUpIcon } from '@/icons/ChevronUpIcon';
import { classNames } from '../classNames';
import { OptionSheet } from './OptionSheet';
import './FieldBox.css';
import './OutlinedSelect.css';

interface SelectOption<Value> {
  name: string;
  value: Value;
}

interface OutlinedSelectProps<Value> {
  placeholder?: ReactNode;
  options: readonly SelectOption<Value>[];
  /** Initial value. The component is uncontrolled. */
  defaultValue?: Value;
  onChange?: (value: Value) => void;
  classes?: Partial<Record<'root' | 'option' | 'preview' | 'arrow' | 'list', string>>;
  /** Accessible name of the field, and title of its dialog. */
  'aria-label'?: string;
}

export function OutlinedSelect<Value extends string | number>({
  placeholder,
  options,
  defaultValue,
  onChange,
  classes = {},
  'aria-label': label,
}: OutlinedSelectProps<Value>) {
  const [isOpen, setOpen] = useState(false);
  const [value, setValue] = useState(defaultValue);
  const selectedIndex = options.findIndex((option) => option.value === value);
  const selectedOption = options[selectedIndex];
  const Arrow = isOpen ? ChevronUpIcon : ChevronDownIcon;

  const choose = (option: SelectOption<Value>) => {
    setOpen(false);
    setValue(option.value);
    onChange?.(option.value);
  };

  return (
    <>
      <button
        type="button"
        className={classNames('FieldBox', 'OutlinedSelect', classes.root)}
        aria-label={label && `${label}: ${selectedOption?.name ?? ''}`}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        onClick={() => setOpen(true)}
      >
        <span className={classNames('OutlinedSelect--preview', classes.preview)} data-empty={!selectedOption}>
          {selectedOption?.name ?? placeholder}
        </span>
        <Arrow className={classNames('OutlinedSelect--arrow', classes.arrow)} fontSize="small" />
      </button>
      <OptionSheet
        open={isOpen}
        onClose={() => setOpen(false)}
        title={label}
        options={options.map(({ name }) => ({ label: name }))}
        chosen={selectedIndex}
        onChoose={(index) => choose(options[index] as SelectOption<Value>)}
        classes={classes}
      />
    </>
  );
}
