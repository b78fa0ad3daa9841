import { type PointerEvent, useRef } from 'react';
import { Stars } from '../text/Stars';
import './StarsField.css';

interface StarsFieldProps {
  /** 0 without a rating. */
  value: number;
  onChange: (value: number) => void;
  step?: 0.5 | 1;
  size?: number;
  disabled?: boolean;
  'aria-label'?: string;
  'aria-labelledby'?: string;
}

export function StarsField({
  value,
  onChange,
  step = 1,
  size = 40,
  disabled = false,
  ...labelProps
}: StarsFieldProps) {
  const valueBeforePress = useRef(value);
  const updateFromPointer = ({ currentTarget, clientX }: PointerEvent) => {
    const { left, width } = currentTarget.getBoundingClientRect();
    const stars = Math.ceil(((clientX - left) / width) * (5 / step)) * step;
    const next = Math.min(Math.max(stars, step), 5);
    if (next !== value) onChange(next);
  };
  return (
    <label className="StarsField" data-disabled={disabled || undefined}>
      <input
        {...labelProps}
        type="range"
        className="unseen"
        min={0}
        max={5}
        step={step}
        value={value}
        disabled={disabled}
        aria-valuetext={`${value} / 5`}
        onChange={({ target }) => onChange(Number(target.value))}
      />
      <span
        aria-hidden="true"
        onPointerDown={(event) => {
          if (disabled) return;
          valueBeforePress.current = value;
          event.currentTarget.setPointerCapture(event.pointerId);
          updateFromPointer(event);
        }}
        onPointerMove={(event) =>
          event.currentTarget.hasPointerCapture(event.pointerId) && updateFromPointer(event)
        }
        // The browser takes the pointer to scroll the page.
        onPointerCancel={() => !disabled && onChange(valueBeforePress.current)}
      >
        <Stars value={value} size={size} />
      </span>
    </label>
  );
}
