import type { CSSProperties, ReactNode, Ref } from 'react';
import { classNames } from '@/kit/classNames';
import { View } from './View';

interface RowProps {
  id?: string;
  style?: string;
  animated?: CSSProperties;
  reference?: Ref<HTMLDivElement>;
  children?: ReactNode;
}

/** A `View` whose children stand side by side. */
export function Row({ style, reference, ...view }: RowProps) {
  return <View {...view} setRef={reference} style={classNames(style, 'fr')} />;
}
