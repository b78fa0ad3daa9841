import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { TextField, type TextFieldProps } from '@/kit/fields/TextField';
import { findCities, type PlacePrediction } from '@/services/placeSearch';
import { PlaceSuggestions } from './PlaceSuggestions';
import { placeNameOf, usePlaceSearch } from './usePlaceSearch';

interface CityAutoCompleteFieldProps extends Omit<TextFieldProps, 'value' | 'onChange' | 'type'> {
  country: string;
  /** Code of the state that the city must be in. */
  state: string;
  value: string;
  /** Called with the city, or with an empty string while there is no valid one. */
  onChangeCity: (city: string) => void;
}

const isInState = (state: string, { terms }: PlacePrediction): boolean =>
  !terms[1] || terms[1].value.toLowerCase() === state.toLowerCase();

export const CityAutoCompleteField = observer(function CityAutoCompleteField({
  country,
  state,
  value,
  onChangeCity,
  errors,
  ...field
}: CityAutoCompleteFieldProps) {
  const [typedText, setTypedText] = useState(value);
  const [chosenPlace, setChosenPlace] = useState<PlacePrediction>();
  // Checked on each render, because `state` may change after the city was chosen.
  const city = chosenPlace && (isInState(state, chosenPlace) ? placeNameOf(chosenPlace) : '');
  const isOutsideState = city === '';

  const reportCity = useEffectEvent(onChangeCity);
  useEffect(() => {
    if (city !== undefined) reportCity(city);
  }, [city]);

  const choose = (place: PlacePrediction) => {
    setTypedText(placeNameOf(place));
    setChosenPlace(place);
  };

  const search = usePlaceSearch({
    find: (text) => findCities(`${state} ${text}`, country),
    onChoose: choose,
    onUnavailable: onChangeCity,
  });

  const change = (text: string) => {
    setTypedText(text);
    setChosenPlace(undefined);
    onChangeCity('');
    void search.lookFor(text);
  };

  return (
    <TextField
      {...field}
      {...search.field}
      value={typedText}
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
