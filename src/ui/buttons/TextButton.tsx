/*
 * Puts a `Text` label inside a small `FlatButton`, sending the text props to the label and the
 * rest to the button.
 */
import type { Casing } from '@/i18n/casify';
import type { TextKey } from '@/i18n/Texts';
import { FlatButton, type FlatButtonProps } from '@/kit/buttons/FlatButton';
import { Text, type TextValues } from '../text/Text';

/**
 * `id` names a text here, so it never becomes the element's id.
 */
interface TextButtonProps extends Omit<FlatButtonProps, 'id' | 'value' | 'onClick'> {
  id?: TextKey;
  /** Label without a text key. */
  value?: string;
  inject?: TextValues;
  casing?: Casing;
  onPress?: FlatButtonProps['onClick'];
}

export function TextButton({ id, value, inject, casing, onPress, ...button }: TextButtonProps) {
  // Callers can override `size`, as it precedes the spread.
  return (
    <FlatButton size="small" {...button} onClick={onPress}>
      <Text id={id} value={value} inject={inject} casing={casing} />
    </FlatButton>
  );
}
