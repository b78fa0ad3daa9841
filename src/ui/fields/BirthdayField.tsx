import { observer } from 'mobx-react-lite';
import { type ChangeEvent, useId, useRef } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { FormErrors } from '@/kit/fields/FormErrors';
import { HelpText } from '@/kit/fields/HelpText';
import { SelectField } from '@/kit/fields/SelectField';
import { range } from '@/lib/range';
import { type Birthday, clampDay } from './birthday';
import { daysOfMonth } from './dateParts';
import { months } from './months';
import './BirthdayField.css';

interface BirthdayFieldProps {
  value: Birthday;
  onChange: (birthday: Birthday) => void;
  errors?: readonly string[];
  disabled?: boolean;
  fromYear?: number;
}

export const BirthdayField = observer(function BirthdayField({
  value,
  onChange,
  errors = [],
  disabled,
  fromYear = 1900,
}: BirthdayFieldProps) {
  const errorsId = useId();
  // Typing "jul" selects June before July, which must not turn the 31st into the 30th.
  const chosenDay = useRef(value.day);
  const selectPropsOf = (name: keyof Birthday) => ({
    name,
    labelTitle: LanguageStore.get(`LoginOrSignup.CompleteSignup.${name}`),
    value: value[name],
    autoComplete: `bday-${name}`,
    error: errors.length > 0,
    'aria-describedby': errorsId,
    disabled,
    onChange: ({ target }: ChangeEvent<HTMLSelectElement>) => {
      const chosen = Number(target.value);
      if (name === 'day') chosenDay.current = chosen;
      onChange(clampDay({ ...value, day: chosenDay.current, [name]: chosen }));
    },
  });

  return (
    <fieldset className="BirthdayField">
      <legend>{LanguageStore.get('LoginOrSignup.CompleteSignup.dateOfBirth')}</legend>
      <SelectField {...selectPropsOf('day')} items={daysOfMonth(value.month, value.year)} />
      <SelectField {...selectPropsOf('month')} items={months()} />
      <SelectField {...selectPropsOf('year')} items={range(fromYear, new Date().getFullYear())} />
      <HelpText id={errorsId} className="BirthdayField--errors">
        <FormErrors errors={errors} />
      </HelpText>
    </fieldset>
  );
});
