import { type MouseEvent, type PointerEvent, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { BackspaceIcon } from '@/icons/BackspaceIcon';
import { CODE_LENGTH } from '@/kit/fields/PinSlots';
import { useTexts } from '../useTexts';
import './Keypad.css';

const DIGITS = ['1', '2', '3', '4', '5', '6', '7', '8', '9'];
/** So long after the finger the browser may still report the click that belongs to it. */
const CLICK_DELAY_MS = 500;
/** When a finger has left a key last, of whatever keypad: the click may reach the one that has taken its place. */
let touchedAt = Number.NEGATIVE_INFINITY;

interface KeypadProps {
  /** The digits that are entered. */
  value: string;
  onChange: (value: string) => void;
  /** While an entry is being checked no key does anything. */
  isInert?: boolean;
  /** Takes the place beside the zero. */
  extraKey?: ReactNode;
}

/** Enters a PIN: by finger, by the keys of a keyboard, or with a screen reader. */
export function Keypad({ value, onChange, isInert = false, extraKey }: KeypadProps) {
  const { t } = useTexts();
  /** The fingers on the keys, in the order in which they came. */
  const fingers = useRef<{ id: number; key: string }[]>([]);

  const press = (...keys: string[]) => {
    if (isInert) return;
    const next = keys.reduce(
      (digits, key) => (key === 'Backspace' ? digits.slice(0, -1) : (digits + key).slice(0, CODE_LENGTH)),
      value,
    );
    if (next !== value) onChange(next);
  };

  /** Takes a finger off the keys, and says which ones it and those before it have pressed. */
  const lift = (id: number): string[] => {
    const place = fingers.current.findIndex((finger) => finger.id === id);
    return fingers.current.splice(0, place + 1).map(({ key }) => key);
  };

  const type = useEffectEvent(({ key, ctrlKey, metaKey, altKey }: KeyboardEvent) => {
    if (!ctrlKey && !metaKey && !altKey && /^(\d|Backspace)$/.test(key)) press(key);
  });

  useEffect(() => {
    const listener = (event: KeyboardEvent) => type(event);
    window.addEventListener('keydown', listener);
    return () => window.removeEventListener('keydown', listener);
  }, []);

  const dropFinger = ({ pointerId }: PointerEvent) => {
    fingers.current = fingers.current.filter(({ id }) => id !== pointerId);
  };

  const keyOf = (key: string) => ({
    type: 'button' as const,
    className: 'Keypad--key',
    'aria-disabled': isInert || undefined,
    // Two quick thumbs overlap, and browsers make no click of that. A finger that scrolls is called off instead of lifted.
    onPointerDown: ({ button, pointerId: id }: PointerEvent) => {
      if (button === 0) fingers.current.push({ id, key });
    },
    onPointerUp: ({ timeStamp, pointerId }: PointerEvent) => {
      touchedAt = timeStamp;
      press(...lift(pointerId));
    },
    onPointerCancel: dropFinger,
    onPointerLeave: dropFinger,
    // Without a touch before it, it comes from a keyboard or a screen reader.
    onClick: ({ timeStamp }: MouseEvent) => {
      if (timeStamp - touchedAt > CLICK_DELAY_MS) press(key);
    },
  });

  return (
    <div className="Keypad">
      {DIGITS.map((digit) => (
        <button key={digit} {...keyOf(digit)}>
          {digit}
        </button>
      ))}
      {extraKey ?? <span />}
      <button {...keyOf('0')}>0</button>
      <button {...keyOf('Backspace')} aria-label={t('Keypad.erase')}>
        <BackspaceIcon />
      </button>
      <p className="unseen" role="status">
        {t('Keypad.entered', { count: value.length, length: CODE_LENGTH })}
      </p>
    </div>
  );
}
