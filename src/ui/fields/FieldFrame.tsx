import type { TextKey } from '@/i18n/Texts';
import { classNames } from '@/kit/classNames';
import { OutlinedField, type OutlinedFieldProps } from '@/kit/fields/OutlinedField';
import { Tooltip, type TooltipTexts } from '../overlays/Tooltip';
import { Text, type TextValues } from '../text/Text';
import './FieldFrame.css';

/** Title, tooltip and layout of a field. Every field that is bound to a store accepts these props. */
export interface FrameProps {
  title?: TextKey;
  inject?: TextValues;
  tooltip?: TooltipTexts;
  /** Half width, for two fields in a row. */
  half?: boolean;
  className?: string;
}

interface FieldFrameProps extends FrameProps, Omit<OutlinedFieldProps, 'label' | 'className'> {}

export function FieldFrame({
  title,
  inject,
  tooltip,
  half = false,
  className,
  endAdornment,
  ...field
}: FieldFrameProps) {
  return (
    <OutlinedField
      {...field}
      label={title && <Text id={title} value={title} inject={inject} />}
      className={classNames('FieldFrame', half && 'FieldFrame--half', className)}
      endAdornment={
        (endAdornment || tooltip) && (
          <>
            {endAdornment}
            {tooltip && <Tooltip {...tooltip} icon className="FieldFrame--tooltip" />}
          </>
        )
      }
    />
  );
}
