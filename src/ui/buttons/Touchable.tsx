import type { ComponentPropsWithRef, KeyboardEvent, MouseEvent } from 'react';
import { classNames } from '@/kit/classNames';
import { withCopy } from './copying';
import './Touchable.css';

type Press = (event: MouseEvent<HTMLDivElement>) => unknown;

export interface TouchableProps extends Omit<ComponentPropsWithRef<'div'>, 'onClick'> {
  disabled?: boolean;
  onPress?: Press;
  /** Called instead of `onPress` when disabled. */
  onPressDisabled?: Press;
  /** Text to copy on each click. */
  clipboard?: string;
}

/** Makes Enter and Space work as on a native button. */
function pressByKey(event: KeyboardEvent<HTMLDivElement>) {
  if (event.target !== event.currentTarget || event.repeat) return;
  if (event.key !== 'Enter' && event.key !== ' ') return;
  event.preventDefault();
  event.currentTarget.click();
}

/** Clickable area with the role of a button. Unlike a `<button>`, it may contain other buttons and fields. */
export function Touchable({
  disabled = false,
  onPress,
  onPressDisabled,
  clipboard,
  className,
  ...area
}: TouchableProps) {
  const press = async (event: MouseEvent<HTMLDivElement>) => {
    event.stopPropagation();
    try {
      await withCopy(clipboard, disabled ? onPressDisabled : onPress)?.(event);
    } catch (failure) {
      console.error(failure);
    }
  };

  return (
    // biome-ignore lint/a11y/useSemanticElements: a button element may not contain buttons and fields
    <div
      role="button"
      tabIndex={0}
      {...area}
      className={classNames('Touchable', className)}
      aria-disabled={disabled || undefined}
      onKeyDown={pressByKey}
      onClick={press}
    />
  );
}
