import { classNames } from '../classNames';
import { notRecorded } from '../notRecorded';
import './PinSlots.css';

export const CODE_LENGTH = 4;

interface PinSlotsProps {
  value: string;
  /** `password` hides the characters. */
  variant?: 'input' | 'password';
  isBusy?: boolean;
  className?: string;
}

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
