import { observer } from 'mobx-react-lite';
import { useId, useState } from 'react';
import type { BoundStore } from './BoundStore';
import { FieldFrame, type FrameProps } from './FieldFrame';
import type { Place } from './PlaceInput';
import { TextInput } from './TextInput';

interface GeoSuggestFieldProps extends Pick<FrameProps, 'title' | 'className' | 'inject' | 'half'> {
  /** Takes the parts of the address, whatever store the form has. */
  target: BoundStore;
  /** Where in `target` they go. */
  entry: string;
  disabled?: boolean;
}

/** Looks for an address and hands over its parts: street, city, postal code. */
export const GeoSuggestField = observer(function GeoSuggestField({
  target,
  entry,
  disabled,
  ...frame
}: GeoSuggestFieldProps) {
  const id = useId();
  const [address, setAddress] = useState('');

  const pick = (place: Date | Place | undefined) => {
    // Who can't be helped by the search types the parts: nothing of it may take them away.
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
        onPick={pick}
      />
    </FieldFrame>
  );
});
