import type { ConfigType } from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useId, useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { classNames } from '@/kit/classNames';
import { Calendar } from '@/kit/fields/Calendar';
import { labelIdOf, valueIdOf } from '@/kit/fields/OutlinedField';
import { MomentStore } from '@/kit/MomentStore';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import type { TextElementProps } from './TextElement';
import './DateInput.css';

export interface DateOptions {
  min?: ConfigType;
  max?: ConfigType;
  format?: string;
  /** Date shown until the user chooses one. */
  fallback?: ConfigType;
}

interface DateInputProps
  extends DateOptions,
    Pick<TextElementProps, 'id' | 'className' | 'style' | 'placeholder' | 'disabled' | 'onFocus' | 'onBlur'> {
  value?: unknown;
  onPick?: (date: Date) => void;
}

/** Date picker with the app's own calendar, which looks the same in all browsers. */
export const DateInput = observer(function DateInput({
  id,
  className,
  placeholder,
  value,
  min,
  max,
  format = 'D MMMM YYYY',
  fallback,
  onPick,
  ...button
}: DateInputProps) {
  const ownId = useId();
  const buttonId = id ?? ownId;
  const [isOpen, setOpen] = useState(false);
  const dateOf = (date: unknown) => (date ? MomentStore.e(date as ConfigType) : undefined);
  const chosenDate = dateOf(value ?? fallback);
  const startDate = chosenDate ?? MomentStore.e();
  const formattedDate = chosenDate?.format(format);
  const example = button.disabled ? undefined : placeholder;

  const choose = (date: Date) => {
    setOpen(false);
    onPick?.(date);
  };

  return (
    <>
      <button
        {...button}
        type="button"
        id={buttonId}
        className={classNames('FieldValue', className)}
        data-empty={chosenDate || example ? undefined : true}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        aria-labelledby={`${labelIdOf(buttonId)} ${valueIdOf(buttonId)}`}
        onClick={() => setOpen(true)}
      >
        <span id={valueIdOf(buttonId)} data-example={chosenDate ? undefined : true}>
          {chosenDate ? formattedDate : example}
        </span>
      </button>
      <ResponsiveDialog
        open={isOpen}
        onClose={() => setOpen(false)}
        shape="card"
        aria-labelledby={labelIdOf(buttonId)}
        classes={{ paper: 'DateInput--paper' }}
      >
        <Calendar
          start={startDate}
          chosen={chosenDate}
          min={dateOf(min)}
          max={dateOf(max)}
          names={{
            previousMonth: LanguageStore.get('IconName.previousMonth'),
            nextMonth: LanguageStore.get('IconName.nextMonth'),
            month: LanguageStore.get('IconName.month'),
            year: LanguageStore.get('IconName.year'),
          }}
          onChoose={(day) => choose(day.startOf('day').toDate())}
        />
      </ResponsiveDialog>
    </>
  );
});
