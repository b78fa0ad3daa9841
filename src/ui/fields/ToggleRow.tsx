import { observer } from 'mobx-react-lite';
import type { TextKey } from '@/i18n/Texts';
import { classNames } from '@/kit/classNames';
import type { ColorName } from '@/kit/theme';
import { regexTable } from '@/lib/regexTable';
import { valueAt } from '@/lib/valueAt';
import { Image } from '../pictures/Image';
import { Text, type TextValues } from '../text/Text';
import type { BoundStore } from './BoundStore';
import { stoppingRule } from './stopped';
import { type FieldRules, Validator } from './Validator';
import '@/kit/fields/CheckMark.css';
import '@/kit/fields/HelpText.css';
import './ToggleRow.css';

export interface ToggleProps {
  store: BoundStore;
  /** Dotted path of a flag, or of a number that is 0 or 1. */
  entry: string;
  /** What it counts as while nobody has chosen. It isn't written before somebody does. */
  unset?: 0 | false;
  title?: TextKey;
  inject?: TextValues;
  /** What the marked parts of the label open. */
  link?: string;
  /** A round picture: its web address, or the path of the address in `store`. */
  image?: string;
  /** Of the label. */
  color?: ColorName;
  className?: string;
  disabled?: boolean;
  /** Path of the group in which only one can be on. */
  singular?: string;
  /** Path of the one that is on, where a button's rule looks at that. */
  chosen?: string;
  /** Gets the new value. */
  callback?: (value: unknown) => void;
  validator?: FieldRules;
  /** Somebody has tried to go on: a mark that is missing shows. */
  isAsked?: boolean;
}

interface ToggleRowProps extends ToggleProps {
  /** How it looks, and what it is to a screen reader. */
  role: 'checkbox' | 'switch';
}

/** Whatever is neither a flag nor 0 or 1 stays as it is. */
function toggled(value: unknown): unknown {
  if (typeof value === 'boolean') return !value;
  if (value === 0) return 1;
  return value === 1 ? 0 : value;
}

/** A label with a mark that a press anywhere on the row turns on and off. */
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
  chosen = entry,
  callback,
  validator,
  isAsked = false,
}: ToggleRowProps) {
  const value = valueAt(store, entry) ?? unset;
  const rule = stoppingRule(store, chosen) ?? (isAsked ? validator : undefined);
  const isWrong = !disabled && Validator.isBroken(rule, store, chosen);

  const press = () => {
    const next = toggled(value);
    if (singular) {
      const none = typeof next === 'number' ? 0 : false;
      for (const name of Object.keys(Object(valueAt(store, singular))))
        store.set(`${singular}.${name}`, none);
    }
    store.set(entry, next);
    callback?.(next);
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
        {/* Of several, any one will do. */}
        {isWrong && chosen === entry && (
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
        aria-invalid={isWrong || undefined}
        onChange={press}
      />
    </label>
  );
});
