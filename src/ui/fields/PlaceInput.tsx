import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { latestOnly } from '@/lib/latestOnly';
import {
  fetchPlaceDetails,
  findPlaces,
  type PlaceDetails,
  type PlacePrediction,
} from '@/services/placeSearch';
import { PlaceSuggestions } from './PlaceSuggestions';
import type { TextElementProps } from './TextElement';
import { usePlaceSearch } from './usePlaceSearch';

export interface Place extends PlaceDetails {
  /** Full address in one line. */
  description: string;
}

interface PlaceInputProps extends Omit<TextElementProps, 'onChange' | 'onChangeRef'> {
  /**
   * Called with the chosen place if it has details, or with undefined when its text changes. If the search
   * fails, the typed text is passed as a place without address components.
   */
  onPick?: (place: Place | undefined) => void;
}

export const PlaceInput = observer(function PlaceInput({ value, onPick, onBlur, ...input }: PlaceInputProps) {
  const [typedText, setTypedText] = useState<string>();
  const [detailsRequest] = useState(latestOnly);

  const choose = async (prediction: PlacePrediction) => {
    const { description } = prediction;
    const isCurrent = detailsRequest.start();
    setTypedText(description);
    const foundDetails = await fetchPlaceDetails(prediction).catch(console.warn);
    if (!foundDetails || !isCurrent()) return;
    onPick?.({ ...foundDetails, description });
    // Shows `value` again, which now contains the chosen place.
    setTypedText(undefined);
  };

  const search = usePlaceSearch({
    find: findPlaces,
    onChoose: choose,
    onUnavailable: (name) => onPick?.({ name, description: name, address_components: [] }),
  });

  const change = (text: string) => {
    detailsRequest.cancel();
    setTypedText(text);
    if (value) onPick?.(undefined);
    void search.lookFor(text);
  };

  const handleBlur = () => {
    search.field.onBlur();
    onBlur?.();
  };

  return (
    <>
      <input
        {...input}
        {...search.field}
        type="text"
        value={typedText ?? String(value ?? '')}
        onChange={({ target }) => change(target.value)}
        onBlur={handleBlur}
      />
      <PlaceSuggestions
        {...search.suggestions}
        label={LanguageStore.get('GeoSuggestForm.inputPlaceholder')}
      />
    </>
  );
});
