import type { Casing } from '@/i18n/casify';
import type { TextKey } from '@/i18n/Texts';
import { FlatButton, type FlatButtonProps } from '@/kit/buttons/FlatButton';
import { Text, type TextValues } from '../text/Text';

interface TextButtonProps extends Omit<FlatButtonProps, 'id' | 'value' | 'onClick'> {
  /** Key of the text. */
  id?: TextKey;
  /** A text without a key. */
  value?: string;
  inject?: TextValues;
  casing?: Casing;
  onPress?: FlatButtonProps['onClick'];
}

/** A text that can be pressed. */
export function TextButton({ id, value, inject, casing, onPress, ...button }: TextButtonProps) {
  return (
    <FlatButton size="small" {...button} onClick={onPress}>
      <Text id={id} value={value} inject={inject} casing={casing} />
    </FlatButton>
  );
}
