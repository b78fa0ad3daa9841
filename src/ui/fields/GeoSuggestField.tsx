import { observer } from 'mobx-react-lite';
import { useId, useState } from 'react';
import type { BoundStore } from './BoundStore';
import { FieldFrame, type FrameProps } from './FieldFrame';
import type { Place } from './PlaceInput';
import { TextInput } from './TextInput';

interface GeoSuggestFieldProps extends Pick<FrameProps, 'title' | 'className' | 'inject' | 'half'> {
  /** Store that receives the address components. Can be another one than the form's. */
  target: BoundStore;
  entry: string;
  disabled?: boolean;
}

/** Address search that stores the components of the address, such as street, city and postal code. */
export const GeoSuggestField = observer(function GeoSuggestField({
  target,
  entry,
  disabled,
  ...frame
}: GeoSuggestFieldProps) {
  const id = useId();
  const [address, setAddress] = useState('');

  const storePlace = (place: Date | Place | undefined) => {
    // If the search failed, the place has no components, and the address fields below keep their values.
    // Dates only come from date fields.
    if (place instanceof Date || place?.address_components.length === 0) return;
    setAddress(place?.description ?? '');
    target.set(entry, place && [...place.address_components]);
  };

  return (
    <FieldFrame {...frame} id={id} disabled={disabled}>
      <TextInput
        id={id}
        type="city"
        placeholder="GeoSuggestForm.inputPlaceholder"
        value={address}
        disabled={disabled}
        onPick={storePlace}
      />
    </FieldFrame>
  );
});
