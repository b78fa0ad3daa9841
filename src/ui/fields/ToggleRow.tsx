import { observer } from 'mobx-react-lite';
import type { TextKey } from '@/i18n/Texts';
import { classNames } from '@/kit/classNames';
import type { ColorName } from '@/kit/theme';
import { regexTable } from '@/lib/regexTable';
import { valueAt } from '@/lib/valueAt';
import { Image } from '../pictures/Image';
import { Text, type TextValues } from '../text/Text';
import type { BoundStore } from './BoundStore';
import { failedRule } from './fieldChecks';
import { type FieldRules, Validator } from './Validator';
import '@/kit/fields/CheckMark.css';
import '@/kit/fields/HelpText.css';
import './ToggleRow.css';

export interface ToggleProps {
  store: BoundStore;
  /** Dotted path of a boolean, or of a number that is 0 or 1. */
  entry: string;
  /** Initial value if the store has none. Not stored until the user changes it. */
  unset?: 0 | false;
  title?: TextKey;
  inject?: TextValues;
  /** Link target of the marked parts of the label. */
  link?: string;
  /** URL of a round picture, or the path of the URL in `store`. */
  image?: string;
  color?: ColorName;
  className?: string;
  disabled?: boolean;
  /** Path of a group in which only one option can be on. */
  singular?: string;
  /** Path of the chosen option of a group. The submit button validates this path instead of `entry`. */
  chosen?: string;
  callback?: (value: unknown) => void;
  validator?: FieldRules;
  /** Set after a failed submit. Marks a missing tick. */
  isSubmitted?: boolean;
}

interface ToggleRowProps extends ToggleProps {
  role: 'checkbox' | 'switch';
}

/** Inverts a boolean, 0 or 1. Returns other values unchanged. */
function toggleValue(value: unknown): unknown {
  if (typeof value === 'boolean') return !value;
  if (value === 0) return 1;
  return value === 1 ? 0 : value;
}

/** Checkbox or switch with its label. A click anywhere in the row toggles it. */
export const ToggleRow = observer(function ToggleRow({
  role,
  store,
  entry,
  unset,
  title,
  inject,
  link,
  image,
  color,
  className,
  disabled = false,
  singular,
  chosen: chosenPath = entry,
  callback,
  validator,
  isSubmitted = false,
}: ToggleRowProps) {
  const value = valueAt(store, entry) ?? unset;
  const rule = failedRule(store, chosenPath) ?? (isSubmitted ? validator : undefined);
  const isInvalid = !disabled && Validator.isBroken(rule, store, chosenPath);

  const press = () => {
    const newValue = toggleValue(value);
    if (singular) {
      const offValue = typeof newValue === 'number' ? 0 : false;
      for (const name of Object.keys(Object(valueAt(store, singular))))
        store.set(`${singular}.${name}`, offValue);
    }
    store.set(entry, newValue);
    callback?.(newValue);
  };

  return (
    <label className={classNames('ToggleRow', className)} data-disabled={disabled || undefined}>
      {image && (
        <Image
          uri={regexTable.link.test(image) ? image : String(valueAt(store, image) ?? '')}
          className="ToggleRow--picture"
        />
      )}
      <span className="ToggleRow--label">
        <Text id={title} value={title} inject={inject} link={link} color={disabled ? 'gray' : color} />
        {/* Options of a group show no error of their own, because any of them can be chosen. */}
        {isInvalid && chosenPath === entry && (
          <span className="HelpText--error">
            <Text id="LoginOrSignup.Errors.required" />
          </span>
        )}
      </span>
      <input
        type="checkbox"
        role={role}
        className="CheckMark"
        checked={Boolean(value)}
        disabled={disabled}
        aria-invalid={isInvalid || undefined}
        onChange={press}
      />
    </label>
  );
});
