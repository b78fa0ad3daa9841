import { type ReactNode, useEffect, useId, useRef } from 'react';
import { RadioOffIcon } from '@/icons/RadioOffIcon';
import { RadioOnIcon } from '@/icons/RadioOnIcon';
import { classNames } from '../classNames';
import { ResponsiveDialog } from '../overlays/ResponsiveDialog';
import { moveByKey } from './moveByKey';
import './OptionSheet.css';

interface SheetOption {
  label: ReactNode;
  icon?: ReactNode;
  disabled?: boolean;
}

interface OptionSheetProps {
  open: boolean;
  onClose: () => void;
  /** What is chosen here. It stays in view while the options scroll. */
  title?: ReactNode;
  /** Its name, where nothing but who can't see the field needs one. */
  'aria-label'?: string;
  options: readonly SheetOption[];
  /** The place of the present choice; -1 while there is none. */
  chosen: number;
  onChoose: (place: number) => void;
  classes?: Partial<Record<'list' | 'option', string>>;
}

interface OptionsProps extends Pick<OptionSheetProps, 'options' | 'chosen' | 'onChoose' | 'classes'> {
  'aria-label'?: string;
  'aria-labelledby'?: string;
}

function Options({ options, chosen, onChoose, classes = {}, ...name }: OptionsProps) {
  const element = useRef<HTMLDivElement>(null);
  const canChoose = (option?: SheetOption) => option && !option.disabled;
  const start = canChoose(options[chosen]) ? chosen : options.findIndex(canChoose);

  // In a long list the present choice may lie far down.
  useEffect(() => {
    const option = element.current?.querySelector<HTMLElement>('[tabindex="0"]');
    option?.scrollIntoView?.({ block: 'center' });
    option?.focus({ preventScroll: true });
  }, []);

  return (
    <div {...name} ref={element} role="listbox" className={classes.list} onKeyDown={moveByKey}>
      {options.map(({ label, icon, disabled }, place) => (
        <button
          // biome-ignore lint/suspicious/noArrayIndexKey: two options may read alike, and none moves
          key={place}
          type="button"
          role="option"
          className={classNames('OptionSheet--option', classes.option)}
          aria-selected={place === chosen}
          disabled={disabled}
          tabIndex={place === start ? 0 : -1}
          onClick={() => onChoose(place)}
        >
          {icon}
          <span className="OptionSheet--label">{label}</span>
          {place === chosen ? <RadioOnIcon /> : <RadioOffIcon />}
        </button>
      ))}
    </div>
  );
}

/** The one sheet in which every field shows its options. */
export function OptionSheet({ open, onClose, title, 'aria-label': label, ...options }: OptionSheetProps) {
  const titleId = useId();
  const name = title ? { 'aria-labelledby': titleId } : { 'aria-label': label };
  return (
    <ResponsiveDialog
      {...name}
      open={open}
      onClose={onClose}
      header={title && <h2 id={titleId}>{title}</h2>}
      classes={{ paper: 'OptionSheet' }}
    >
      <Options {...options} {...name} />
    </ResponsiveDialog>
  );
}
