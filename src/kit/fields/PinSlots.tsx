import { classNames } from '../classNames';
import { notRecorded } from '../notRecorded';
import './PinSlots.css';

/** Length of all codes and PINs. */
export const CODE_LENGTH = 4;

interface PinSlotsProps {
  value: string;
  /** `password` hides the characters. */
  variant?: 'input' | 'password';
  /** Set while the code is being checked. */
  isBusy?: boolean;
  className?: string;
}

/** One box per character of a code. */
export function PinSlots({ value, variant = 'input', isBusy = false, className }: PinSlotsProps) {
  return (
    <div
      {...notRecorded}
      className={classNames('PinSlots', className)}
      data-variant={variant}
      data-busy={isBusy || undefined}
      aria-hidden="true"
    >
      {Array.from({ length: CODE_LENGTH }, (_, index) => (
        <span
          // biome-ignore lint/suspicious/noArrayIndexKey: the slots never change their order
          key={index}
          className="PinSlots--slot"
          data-filled={index < value.length || undefined}
          data-active={index === value.length || undefined}
        >
          {variant === 'input' && value[index]}
        </span>
      ))}
    </div>
  );
}
