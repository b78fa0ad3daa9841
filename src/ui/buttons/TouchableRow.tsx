import { Touchable, type TouchableProps } from './Touchable';

/** A row that can be pressed as a whole. */
export function TouchableRow({ style = 'aic', ...touchable }: TouchableProps) {
  return <Touchable {...touchable} style={`fr ${style}`} />;
}
