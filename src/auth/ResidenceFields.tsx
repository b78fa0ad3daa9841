import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { FormErrors } from '@/kit/fields/FormErrors';
import { SelectField } from '@/kit/fields/SelectField';
import { loadWithRetry } from '@/services/onServiceBack';
import { MarketStore } from '@/stores/MarketStore';
import { CityAutoCompleteField } from '@/ui/fields/CityAutoCompleteField';
import { StateSelectField } from '@/ui/fields/StateSelectField';

export interface Residence {
  country: string;
  /** State code; empty in countries without states. */
  state: string;
  city: string;
}

interface ResidenceFieldsProps {
  value: Residence;
  onChange: (residence: Residence) => void;
  errorsOf: (name: keyof Residence) => string[];
}

const loadCountries = async () =>
  MarketStore.activeCountries.length > 0 || MarketStore.v2GetActiveCountries();

export function useActiveCountries(): void {
  useEffect(() => loadWithRetry(loadCountries), []);
}

export const isStateRequired = (country: string): boolean =>
  MarketStore.activeCountries.some(({ code, stateRequired }) => code === country && stateRequired);

/** Country, state and city. Each field appears once the one before is filled in. */
export const ResidenceFields = observer(function ResidenceFields({
  value,
  onChange,
  errorsOf,
}: ResidenceFieldsProps) {
  const { country, state, city } = value;
  const { activeCountries } = MarketStore;
  const errorProps = (name: keyof Residence) => {
    const errors = errorsOf(name);
    return { error: errors.length > 0, errorMsg: <FormErrors errors={errors} /> };
  };

  return (
    <fieldset className="CompletionForm--section">
      <legend>{LanguageStore.get('LoginOrSignup.CompleteSignup.countryTitle')}</legend>
      <SelectField
        {...errorProps('country')}
        {...(activeCountries.length === 0 && { errorMsg: LanguageStore.get('ConnectionError.message') })}
        name="country"
        labelTitle={LanguageStore.get('LoginOrSignup.CompleteSignup.countryResidence')}
        autoComplete="country"
        required
        items={activeCountries.map(({ code, name }) => ({ value: code, label: name }))}
        value={country}
        onChange={({ target }) => onChange({ country: target.value, state: '', city: '' })}
      />
      {country && (
        <StateSelectField
          {...errorProps('state')}
          name="state"
          labelTitle={LanguageStore.get('LoginOrSignup.CompleteSignup.stateResidence')}
          countryCode={country}
          visible
          required={isStateRequired(country)}
          value={state}
          onChange={({ target }) => onChange({ country, state: target.value, city: '' })}
        />
      )}
      {state && (
        <CityAutoCompleteField
          key={country + state}
          name="city"
          label={LanguageStore.get('LoginOrSignup.CompleteSignup.cityResidence')}
          country={country}
          state={state}
          value={city}
          onChangeCity={(next) => onChange({ country, state, city: next })}
          errors={errorsOf('city')}
        />
      )}
    </fieldset>
  );
});
