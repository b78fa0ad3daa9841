import type { KeyboardEvent, MouseEvent } from 'react';
import { copyText } from '@/device/clipboard';
import { classNames } from '@/kit/classNames';
import { ToastStore } from '@/stores/ToastStore';
import { View, type ViewProps } from '../page/View';

type Press = (event: MouseEvent<HTMLDivElement>) => unknown;

export interface TouchableProps extends Omit<ViewProps, 'onPress'> {
  disabled?: boolean;
  onPress?: Press;
  /** Runs instead of `onPress` while disabled. */
  onPressDisabled?: Press;
  /** A text that every press copies. */
  clipboard?: string;
}

/** Enter and the space bar press what has the focus, as they do on a button. */
function pressByKey(event: KeyboardEvent<HTMLDivElement>) {
  if (event.target !== event.currentTarget || event.repeat) return;
  if (event.key !== 'Enter' && event.key !== ' ') return;
  event.preventDefault();
  event.currentTarget.click();
}

/**
 * Whatever can be pressed. It is a block with the role of a button: a disabled button element would swallow the press
 * that `onPressDisabled` waits for.
 */
export function Touchable({
  disabled = false,
  onPress,
  onPressDisabled,
  clipboard,
  style,
  ...view
}: TouchableProps) {
  const press = async (event: MouseEvent<HTMLDivElement>) => {
    event.stopPropagation();
    try {
      await (disabled ? onPressDisabled : onPress)?.(event);
    } catch (failure) {
      console.error(failure);
    }
    if (clipboard && (await copyText(clipboard))) ToastStore.success('Touchable.clipboard');
  };

  return (
    <View
      role="button"
      tabIndex={0}
      {...view}
      style={classNames('touchable', style)}
      aria-disabled={disabled || undefined}
      onKeyDown={pressByKey}
      onPress={press}
    />
  );
}
