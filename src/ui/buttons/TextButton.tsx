import type { Casing } from '@/i18n/casify';
import type { TextKey } from '@/i18n/Texts';
import { classNames } from '@/kit/classNames';
import { Text, type TextValues } from '../text/Text';
import { Touchable, type TouchableProps } from './Touchable';
import './TextButton.css';

interface TextButtonProps extends Omit<TouchableProps, 'id'> {
  /** Key of the text. */
  id?: TextKey;
  /** A text without a key. */
  value?: string;
  inject?: TextValues;
  casing?: Casing;
  textStyle?: string;
  /** Class that places it among its neighbours. */
  align?: string;
}

/** A text that can be pressed. */
export function TextButton({
  id,
  value,
  inject,
  casing,
  textStyle,
  style,
  align,
  ...touchable
}: TextButtonProps) {
  return (
    <Touchable {...touchable} style={classNames('TextButton', style, align)}>
      <Text id={id} value={value} inject={inject} casing={casing} style={textStyle} />
    </Touchable>
  );
}
