import type { AllHTMLAttributes, ChangeEvent, Ref } from 'react';

export type TextElement = HTMLInputElement | HTMLTextAreaElement;

type Passed =
  | 'id'
  | 'className'
  | 'style'
  | 'placeholder'
  | 'disabled'
  | 'readOnly'
  | 'autoFocus'
  | 'autoComplete'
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

/** What every element takes in which text is typed, of one line or of many. */
export interface TextElementProps extends Pick<AllHTMLAttributes<TextElement>, Passed> {
  value?: unknown;
  /** A masked element adds what a store keeps of its text. */
  onChange?: (event: ChangeEvent<TextElement>, rawValue?: string | number | null) => void;
  onChangeRef?: Ref<TextElement>;
  onFocus?: () => void;
  onBlur?: () => void;
}
