import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';

export interface DropdownOption {
  /** The label: a text key, or the text itself. */
  input: string;
  /** The value that choosing it writes. */
  output?: unknown;
  icon?: ReactNode;
  disabled?: boolean;
  callback?: () => unknown;
}

/** What a dropdown field hands to the app's one sheet of options, through `AppShellStore.dropdown`. */
export interface DropdownSheet {
  visible?: boolean;
  /** What is chosen. Without a title the placeholder says it. */
  title?: TextKey;
  inject?: readonly (string | number)[] | false;
  placeholder?: string;
  data?: readonly DropdownOption[];
  store?: object;
  /** Dotted path of the current value in `store`. */
  entry?: string;
  /** The outputs that can't be chosen; in place of the options' own marks. */
  disabled?: readonly unknown[] | boolean;
  /** Writes the choice and closes the sheet. */
  onPressItem?: (output: unknown, callback: DropdownOption['callback']) => void;
}
