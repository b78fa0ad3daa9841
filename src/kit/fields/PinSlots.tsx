import { classNames } from '../classNames';
import { notRecorded } from '../notRecorded';
import './PinSlots.css';

/** As many signs as every code and PIN here has. */
export const CODE_LENGTH = 4;

interface PinSlotsProps {
  value: string;
  /** A "password" shows only how much of it is there. */
  variant?: 'input' | 'password';
  /** What is entered is being checked. */
  isBusy?: boolean;
  className?: string;
}

/** The places of a code, filled as far as it is entered. */
export function PinSlots({ value, variant = 'input', isBusy = false, className }: PinSlotsProps) {
  return (
    <div
      {...notRecorded}
      className={classNames('PinSlots', className)}
      data-variant={variant}
      data-busy={isBusy || undefined}
      aria-hidden="true"
    >
      {Array.from({ length: CODE_LENGTH }, (_, place) => (
        <span
          // biome-ignore lint/suspicious/noArrayIndexKey: a slot is its place
          key={place}
          className="PinSlots--slot"
          data-filled={place < value.length || undefined}
          data-active={place === value.length || undefined}
        >
          {variant === 'input' && value[place]}
        </span>
      ))}
    </div>
  );
}
