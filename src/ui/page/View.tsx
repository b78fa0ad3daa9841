import type { ComponentPropsWithoutRef, CSSProperties, MouseEventHandler, ReactNode, Ref } from 'react';
import { classNames } from '@/kit/classNames';

export interface ViewProps extends Omit<ComponentPropsWithoutRef<'div'>, 'style' | 'onClick' | 'className'> {
  /** Class names of the app's style sheet. */
  style?: string;
  /** Inline style, for what changes while the element is shown. */
  animated?: CSSProperties;
  onPress?: MouseEventHandler<HTMLDivElement>;
  setRef?: Ref<HTMLDivElement>;
  children?: ReactNode;
}

/** The block that layouts are made of: its children stand in a column. */
export function View({ style, animated, onPress, setRef, ...element }: ViewProps) {
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: role and keys are given by Touchable
    // biome-ignore lint/a11y/useKeyWithClickEvents: role and keys are given by Touchable
    <div
      {...element}
      ref={setRef}
      className={classNames(style, 'mv-old mv-box')}
      style={animated}
      onClick={onPress}
    />
  );
}
