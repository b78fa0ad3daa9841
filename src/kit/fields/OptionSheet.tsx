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
  /** Heading that stays visible while the options scroll. */
  title?: ReactNode;
  /** Accessible name, if there is no `title`. */
  'aria-label'?: string;
  options: readonly SheetOption[];
  /** Index of the selected option; -1 for none. */
  chosen: number;
  onChoose: (index: number) => void;
  classes?: Partial<Record<'list' | 'option', string>>;
}

interface OptionsProps extends Pick<OptionSheetProps, 'options' | 'chosen' | 'onChoose' | 'classes'> {
  'aria-label'?: string;
  'aria-labelledby'?: string;
}

function Options({ options, chosen, onChoose, classes = {}, ...labelProps }: OptionsProps) {
  const element = useRef<HTMLDivElement>(null);
  const canChoose = (option?: SheetOption) => option && !option.disabled;
  const focusableIndex = canChoose(options[chosen]) ? chosen : options.findIndex(canChoose);

  useEffect(() => {
    const option = element.current?.querySelector<HTMLElement>('[tabindex="0"]');
    option?.scrollIntoView?.({ block: 'center' });
    option?.focus({ preventScroll: true });
  }, []);

  return (
    <div {...labelProps} ref={element} role="listbox" className={classes.list} onKeyDown={moveByKey}>
      {options.map(({ label, icon, disabled }, index) => (
        <button
          // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat, and the order is fixed
          key={index}
          type="button"
          role="option"
          className={classNames('OptionSheet--option', classes.option)}
          aria-selected={index === chosen}
          disabled={disabled}
          tabIndex={index === focusableIndex ? 0 : -1}
          onClick={() => onChoose(index)}
        >
          {icon}
          <span className="OptionSheet--label">{label}</span>
          {index === chosen ? <RadioOnIcon /> : <RadioOffIcon />}
        </button>
      ))}
    </div>
  );
}

export function OptionSheet({ open, onClose, title, 'aria-label': label, ...options }: OptionSheetProps) {
  const titleId = useId();
  const labelProps = title ? { 'aria-labelledby': titleId } : { 'aria-label': label };
  return (
    <ResponsiveDialog
      {...labelProps}
      open={open}
      onClose={onClose}
      header={title && <h2 id={titleId}>{title}</h2>}
      classes={{ paper: 'OptionSheet' }}
    >
      <Options {...options} {...labelProps} />
    </ResponsiveDialog>
  );
}
