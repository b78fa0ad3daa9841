import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';

export interface DropdownOption {
  /** Label: a text key or plain text. */
  input: string;
  /** Value that is written when the option is selected. */
  output?: unknown;
  icon?: ReactNode;
  disabled?: boolean;
  callback?: () => unknown;
}

/** State of the option sheet that all dropdown fields share, see `AppShellStore.dropdown`. */
export interface DropdownSheet {
  visible?: boolean;
  title?: TextKey;
  /** Values for the markers in `title`. */
  inject?: readonly (string | number)[] | false;
  /** Accessible name of the sheet if there is no `title`. */
  placeholder?: string;
  data?: readonly DropdownOption[];
  store?: object;
  /** Dotted path of the current value in `store`. */
  entry?: string;
  /** A list disables the options with these outputs, and no others. A boolean only concerns the field. */
  disabled?: readonly unknown[] | boolean;
  onPressItem?: (output: unknown, callback: DropdownOption['callback']) => void;
}
