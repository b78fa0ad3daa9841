import type { ComponentPropsWithRef, KeyboardEvent, MouseEvent } from 'react';
import { classNames } from '@/kit/classNames';
import { copying } from './copying';
import './Touchable.css';

type Press = (event: MouseEvent<HTMLDivElement>) => unknown;

export interface TouchableProps extends Omit<ComponentPropsWithRef<'div'>, 'onClick'> {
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
 * A part of the page that can be pressed as a whole, and may hold buttons and fields of its own, which a button element
 * can't.
 */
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
      await copying(clipboard, disabled ? onPressDisabled : onPress)?.(event);
    } catch (failure) {
      console.error(failure);
    }
  };

  return (
    // biome-ignore lint/a11y/useSemanticElements: see above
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
