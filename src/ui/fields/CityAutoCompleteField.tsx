import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { TextField, type TextFieldProps } from '@/kit/fields/TextField';
import { findCities, type PlacePrediction } from '@/services/placeSearch';
import { PlaceSuggestions } from './PlaceSuggestions';
import { firstTerm, usePlaceSearch } from './usePlaceSearch';

interface CityAutoCompleteFieldProps extends Omit<TextFieldProps, 'value' | 'onChange' | 'type'> {
  country: string;
  /** Code of the state that the city must be in. */
  state: string;
  value: string;
  /** Called with the city, or with an empty string while there is no valid one. */
  onChangeCity: (city: string) => void;
}

const liesIn = (state: string, { terms }: PlacePrediction): boolean =>
  !terms[1] || terms[1].value.toLowerCase() === state.toLowerCase();

export const CityAutoCompleteField = observer(function CityAutoCompleteField({
  country,
  state,
  value,
  onChangeCity,
  errors,
  ...field
}: CityAutoCompleteFieldProps) {
  const [typed, setTyped] = useState(value);
  const [chosen, setChosen] = useState<PlacePrediction>();
  // Checked on each render, because `state` may change after the city was chosen.
  const city = chosen && (liesIn(state, chosen) ? firstTerm(chosen) : '');
  const isOutsideState = city === '';

  const report = useEffectEvent(onChangeCity);
  useEffect(() => {
    if (city !== undefined) report(city);
  }, [city]);

  const choose = (place: PlacePrediction) => {
    setTyped(firstTerm(place));
    setChosen(place);
  };

  const search = usePlaceSearch({
    find: (text) => findCities(`${state} ${text}`, country),
    onChoose: choose,
    onUnavailable: onChangeCity,
  });

  const change = (text: string) => {
    setTyped(text);
    setChosen(undefined);
    onChangeCity('');
    void search.lookFor(text);
  };

  return (
    <TextField
      {...field}
      {...search.field}
      value={typed}
      errors={isOutsideState ? [LanguageStore.get('CityAutoCompleteField.Errors.state')] : errors}
      onChange={({ target }) => change(target.value)}
      endAdornment={
        <PlaceSuggestions
          {...search.suggestions}
          label={LanguageStore.get('LoginOrSignup.CompleteSignup.cityResidence')}
        />
      }
    />
  );
});
