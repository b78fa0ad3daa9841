import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { SelectField, type SelectFieldProps } from '@/kit/fields/SelectField';
import { keepAsking } from '@/lib/keepAsking';
import { isError } from '@/services/AppError';
import { type ActiveState, MarketStore } from '@/stores/MarketStore';

/** One request a country, however many ask. */
const answers = new Map<string, ReturnType<typeof MarketStore.getActiveStates>>();

async function statesOf(country: string): Promise<ActiveState[] | undefined> {
  const answer = answers.get(country) ?? MarketStore.getActiveStates(country);
  answers.set(country, answer);
  const states = await answer;
  if (!isError(states)) return states;
  if (answers.get(country) === answer) answers.delete(country);
  return undefined;
}

interface StateSelectFieldProps extends Omit<SelectFieldProps, 'items'> {
  countryCode: string | null | undefined;
  visible: unknown;
}

/**
 * A choice of the states of a country; nothing for a country that has none. Where a state has to be told, the field is there
 * before its states are, and says what it waits for.
 */
export const StateSelectField = observer(function StateSelectField({
  countryCode,
  visible,
  errorMsg,
  ...select
}: StateSelectFieldProps) {
  const [loaded, setLoaded] = useState<{ countryCode: string; states: ActiveState[] }>();

  useEffect(() => {
    if (!countryCode) return undefined;
    return keepAsking(
      () => statesOf(countryCode),
      (states) => setLoaded({ countryCode, states }),
    );
  }, [countryCode]);

  const states = loaded?.countryCode === countryCode ? loaded?.states : undefined;
  if (!visible || !(states ? states.length : select.required)) return null;
  return (
    <SelectField
      {...select}
      items={states?.map(({ code, fullName }) => ({ value: code, label: fullName })) ?? []}
      errorMsg={states ? errorMsg : LanguageStore.get('ConnectionError.message')}
    />
  );
});
