import { classNames } from '@/kit/classNames';
import { Touchable, type TouchableProps } from './Touchable';

/** Offered to features: a row that can be pressed as a whole. */
export const TouchableRow = ({ className, ...touchable }: TouchableProps) => (
  <Touchable {...touchable} className={classNames('TouchableRow', className)} />
);
