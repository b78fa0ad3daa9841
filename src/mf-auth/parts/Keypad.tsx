import { type MouseEvent, type PointerEvent, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { BackspaceIcon } from '@/icons/BackspaceIcon';
import { CODE_LENGTH } from '@/kit/fields/PinSlots';
import { useTexts } from '../useTexts';
import './Keypad.css';

const DIGITS = ['1', '2', '3', '4', '5', '6', '7', '8', '9'];
/** Maximum delay between the `pointerup` of a touch and its `click`. */
const CLICK_DELAY_MS = 500;
/**
 * Time of the last `pointerup`. Shared by all keypads, because the delayed `click` may hit the keypad of the
 * next step.
 */
let lastTouchEnd = Number.NEGATIVE_INFINITY;

interface KeypadProps {
  value: string;
  onChange: (value: string) => void;
  /** Ignores all keys, for example while a PIN is being checked. */
  isInert?: boolean;
  /** Shown to the left of the zero. */
  extraKey?: ReactNode;
}

export function Keypad({ value, onChange, isInert = false, extraKey }: KeypadProps) {
  const { t } = useTexts();
  /** Pressed keys with their pointer ids, in the order in which they were pressed. */
  const pressedKeys = useRef<{ id: number; key: string }[]>([]);

  const press = (...keys: string[]) => {
    if (isInert) return;
    const nextValue = keys.reduce(
      (digits, key) => (key === 'Backspace' ? digits.slice(0, -1) : (digits + key).slice(0, CODE_LENGTH)),
      value,
    );
    if (nextValue !== value) onChange(nextValue);
  };

  /**
   * Releases a pointer. Returns its key and all keys pressed before it, so that overlapping touches keep
   * their order.
   */
  const release = (id: number): string[] => {
    const index = pressedKeys.current.findIndex((one) => one.id === id);
    return pressedKeys.current.splice(0, index + 1).map(({ key }) => key);
  };

  const handleKeyDown = useEffectEvent(({ key, ctrlKey, metaKey, altKey }: KeyboardEvent) => {
    if (!ctrlKey && !metaKey && !altKey && /^(\d|Backspace)$/.test(key)) press(key);
  });

  useEffect(() => {
    const listener = (event: KeyboardEvent) => handleKeyDown(event);
    window.addEventListener('keydown', listener);
    return () => window.removeEventListener('keydown', listener);
  }, []);

  const cancelPress = ({ pointerId }: PointerEvent) => {
    pressedKeys.current = pressedKeys.current.filter(({ id }) => id !== pointerId);
  };

  const keyPropsOf = (key: string) => ({
    type: 'button' as const,
    className: 'Keypad--key',
    'aria-disabled': isInert || undefined,
    // Browsers fire no `click` when two touches overlap, so the keys use pointer events. Scrolling fires
    // `pointercancel` instead of `pointerup`.
    onPointerDown: ({ button, pointerId: id }: PointerEvent) => {
      if (button === 0) pressedKeys.current.push({ id, key });
    },
    onPointerUp: ({ timeStamp, pointerId }: PointerEvent) => {
      lastTouchEnd = timeStamp;
      press(...release(pointerId));
    },
    onPointerCancel: cancelPress,
    onPointerLeave: cancelPress,
    // A `click` without a preceding touch comes from a keyboard or a screen reader.
    onClick: ({ timeStamp }: MouseEvent) => {
      if (timeStamp - lastTouchEnd > CLICK_DELAY_MS) press(key);
    },
  });

  return (
    <div className="Keypad">
      {DIGITS.map((digit) => (
        <button key={digit} {...keyPropsOf(digit)}>
          {digit}
        </button>
      ))}
      {extraKey ?? <span />}
      <button {...keyPropsOf('0')}>0</button>
      <button {...keyPropsOf('Backspace')} aria-label={t('Keypad.erase')}>
        <BackspaceIcon />
      </button>
      <p className="unseen" role="status">
        {t('Keypad.entered', { count: value.length, length: CODE_LENGTH })}
      </p>
    </div>
  );
}
