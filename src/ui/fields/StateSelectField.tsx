import { useEffect, useState } from 'react';
import { SelectField, type SelectFieldProps } from '@/kit/fields/SelectField';
import { keepAsking } from '@/lib/keepAsking';
import { isError } from '@/services/AppError';
import { type ActiveState, SettingStore } from '@/stores/SettingStore';

/** One request a country, however many ask. */
const answers = new Map<string, ReturnType<typeof SettingStore.getActiveStates>>();

async function statesOf(country: string): Promise<ActiveState[] | undefined> {
  const answer = answers.get(country) ?? SettingStore.getActiveStates(country);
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

/** A choice of the states of a country; nothing for a country that has none. */
export function StateSelectField({ countryCode, visible, ...select }: StateSelectFieldProps) {
  const [loaded, setLoaded] = useState<{ countryCode: string; states: ActiveState[] }>();

  useEffect(() => {
    if (!countryCode) return undefined;
    return keepAsking(
      () => statesOf(countryCode),
      (states) => setLoaded({ countryCode, states }),
    );
  }, [countryCode]);

  if (!visible || loaded?.countryCode !== countryCode || !loaded?.states.length) return null;
  const items = loaded.states.map(({ code, fullName }) => ({ value: code, label: fullName }));
  return <SelectField {...select} items={items} />;
}
