import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { SelectField, type SelectFieldProps } from '@/kit/fields/SelectField';
import { isError } from '@/services/AppError';
import { loadWithRetry } from '@/services/onServiceBack';
import { type ActiveState, MarketStore } from '@/stores/MarketStore';

const statesByCountry = observable.map<string, ActiveState[]>([], { deep: false });

async function loadStates(country: string): Promise<boolean> {
  if (statesByCountry.has(country)) return true;
  const states = await MarketStore.getActiveStates(country);
  if (isError(states)) return false;
  runInAction(() => statesByCountry.set(country, states));
  return true;
}

interface StateSelectFieldProps extends Omit<SelectFieldProps, 'items'> {
  countryCode: string | null | undefined;
  visible: unknown;
}

/**
 * Select field for the states of a country. Hidden for countries without states.
 * Until the states are loaded, only a required field is shown, with a connection error.
 */
export const StateSelectField = observer(function StateSelectField({
  countryCode,
  visible,
  errorMsg,
  ...select
}: StateSelectFieldProps) {
  useEffect(() => (countryCode ? loadWithRetry(() => loadStates(countryCode)) : undefined), [countryCode]);
  const states = statesByCountry.get(countryCode ?? '');
  if (!visible || !(states ? states.length : select.required)) return null;
  return (
    <SelectField
      {...select}
      items={states?.map(({ code, fullName }) => ({ value: code, label: fullName })) ?? []}
      errorMsg={states ? errorMsg : LanguageStore.get('ConnectionError.message')}
    />
  );
});
