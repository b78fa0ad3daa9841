import { classNames } from '@/kit/classNames';
import { Touchable, type TouchableProps } from './Touchable';

export const TouchableRow = ({ className, ...touchable }: TouchableProps) => (
  <Touchable {...touchable} className={classNames('TouchableRow', className)} />
);
