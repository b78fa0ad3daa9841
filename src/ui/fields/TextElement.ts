import type { AllHTMLAttributes, ChangeEvent, Ref } from 'react';

export type TextElement = HTMLInputElement | HTMLTextAreaElement;

type ForwardedAttribute =
  | 'id'
  | 'className'
  | 'style'
  | 'placeholder'
  | 'disabled'
  | 'readOnly'
  | 'autoFocus'
  | 'autoComplete'
  | 'spellCheck'
  | 'inputMode'
  | 'maxLength'
  | 'size'
  | 'tabIndex'
  | 'onClick'
  | 'onSubmit'
  | 'onKeyDown'
  | 'onKeyUp'
  | 'aria-label'
  | 'aria-invalid'
  | 'aria-describedby';

export interface TextElementProps extends Pick<AllHTMLAttributes<TextElement>, ForwardedAttribute> {
  value?: unknown;
  /** `rawValue` is the value to store. Only masked fields pass it. */
  onChange?: (event: ChangeEvent<TextElement>, rawValue?: string | number | null) => void;
  onChangeRef?: Ref<TextElement>;
  onFocus?: () => void;
  onBlur?: () => void;
}
