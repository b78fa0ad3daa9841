import type { ConfigType } from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useId, useState } from 'react';
import { MomentStore } from '@/i18n/MomentStore';
import { Overlay } from '../overlays/Overlay';
import { OverlayCard } from '../overlays/OverlayCard';
import { Calendar } from './Calendar';
import { titleIdOf, valueIdOf } from './FieldFrame';
import type { TextElementProps } from './TextElement';

export interface DateOptions {
  min?: ConfigType;
  max?: ConfigType;
  /** How the chosen date is written. */
  format?: string;
}

interface DateInputProps
  extends DateOptions,
    Pick<TextElementProps, 'id' | 'style' | 'inline' | 'placeholder' | 'disabled' | 'onFocus' | 'onBlur'> {
  value?: unknown;
  onPick?: (date: Date) => void;
}

/** A date from the app's own calendar, which every phone and browser shows alike. */
export const DateInput = observer(function DateInput({
  id,
  style,
  inline,
  placeholder,
  value,
  min,
  max,
  format = 'D MMMM YYYY',
  onPick,
  ...button
}: DateInputProps) {
  const ownId = useId();
  const buttonId = id ?? ownId;
  const [isOpen, setOpen] = useState(false);
  const dateOf = (date: unknown) => (date ? MomentStore.e(date as ConfigType) : undefined);
  const chosen = dateOf(value);
  const start = chosen ?? MomentStore.e();
  const shown = start.format(format);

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
        className={style}
        style={inline}
        data-empty={chosen ? undefined : true}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        aria-labelledby={`${titleIdOf(buttonId)} ${valueIdOf(buttonId)}`}
        onClick={() => setOpen(true)}
      >
        <span id={valueIdOf(buttonId)}>{chosen ? shown : placeholder || shown}</span>
      </button>
      <Overlay visible={isOpen} zIndex="zi40" onRequestClose={() => setOpen(false)}>
        <OverlayCard style="DateInput--card" aria-labelledby={titleIdOf(buttonId)}>
          <Calendar
            start={start}
            chosen={chosen}
            min={dateOf(min)}
            max={dateOf(max)}
            onChoose={(day) => choose(day.startOf('day').toDate())}
          />
        </OverlayCard>
      </Overlay>
    </>
  );
});
