import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { TextField, type TextFieldProps } from '@/kit/fields/TextField';
import { findCities, type PlacePrediction } from '@/services/placeSearch';
import { PlaceSuggestions } from './PlaceSuggestions';
import { firstTerm, usePlaceSearch } from './usePlaceSearch';

interface CityAutoCompleteFieldProps extends Omit<TextFieldProps, 'value' | 'onChange' | 'type'> {
  country: string;
  /** The code of the state in which the city lies. */
  state: string;
  /** The city chosen so far. */
  value: string;
  /** Gets the city, or an empty text while there is none that fits. */
  onChangeCity: (city: string) => void;
}

const liesIn = (state: string, { terms }: PlacePrediction): boolean =>
  !terms[1] || terms[1].value.toLowerCase() === state.toLowerCase();

/** Looks for a city of a country's state. */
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
  // It may fit no longer, or fit at last, once another state is chosen.
  const city = chosen && (liesIn(state, chosen) ? firstTerm(chosen) : '');
  const isElsewhere = city === '';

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
    onUnanswered: onChangeCity,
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
      errors={isElsewhere ? [LanguageStore.get('CityAutoCompleteField.Errors.state')] : errors}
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
