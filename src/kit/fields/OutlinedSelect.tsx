import { type ReactNode, useId, useState } from 'react';
import { ChevronDownIcon } from '@/icons/ChevronDownIcon';
import { ChevronUpIcon } from '@/icons/ChevronUpIcon';
import { classNames } from '../classNames';
import { ResponsiveDialog } from '../overlays/ResponsiveDialog';
import { moveByKey } from './moveByKey';
import './FieldBox.css';
import './OutlinedSelect.css';

interface SelectOption<Value> {
  name: string;
  value: Value;
}

interface OutlinedSelectProps<Value> {
  /** Shown while nothing is chosen. */
  placeholder?: ReactNode;
  options: readonly SelectOption<Value>[];
  /** Chosen at first; from then on the field keeps its own choice. */
  defaultValue?: Value;
  onChange?: (value: Value) => void;
  classes?: Partial<Record<'root' | 'option' | 'preview' | 'arrow' | 'list', string>>;
  /** What is chosen here, for who can't see the field's surroundings. */
  'aria-label'?: string;
}

/** A field that opens its options in a dialog. */
export function OutlinedSelect<Value extends string | number>({
  placeholder,
  options,
  defaultValue,
  onChange,
  classes = {},
  'aria-label': label,
}: OutlinedSelectProps<Value>) {
  const id = useId();
  const [isOpen, setOpen] = useState(false);
  const [value, setValue] = useState(defaultValue);
  const chosen = options.find((option) => option.value === value);
  const Arrow = isOpen ? ChevronUpIcon : ChevronDownIcon;

  const choose = (next: Value) => {
    setOpen(false);
    setValue(next);
    onChange?.(next);
  };

  return (
    <>
      <button
        type="button"
        className={classNames('FieldBox', 'OutlinedSelect', classes.root)}
        aria-label={label && `${label}: ${chosen?.name ?? ''}`}
        aria-haspopup="listbox"
        aria-expanded={isOpen}
        aria-controls={isOpen ? id : undefined}
        onClick={() => setOpen(true)}
      >
        <span className={classNames('OutlinedSelect--preview', classes.preview)} data-empty={!chosen}>
          {chosen?.name ?? placeholder}
        </span>
        <Arrow className={classNames('OutlinedSelect--arrow', classes.arrow)} fontSize="small" />
      </button>
      <ResponsiveDialog
        open={isOpen}
        onClose={() => setOpen(false)}
        classes={{ paper: 'OutlinedSelect--paper' }}
        aria-label={label}
      >
        <div id={id} role="listbox" className={classes.list} onKeyDown={moveByKey}>
          {options.map((option) => (
            <button
              key={option.value}
              type="button"
              role="option"
              className={classNames('OutlinedSelect--option', classes.option)}
              aria-selected={option === chosen}
              // biome-ignore lint/a11y/noAutofocus: a list opens at what is chosen
              autoFocus={option === (chosen ?? options[0])}
              onClick={() => choose(option.value)}
            >
              {option.name}
            </button>
          ))}
        </div>
      </ResponsiveDialog>
    </>
  );
}
