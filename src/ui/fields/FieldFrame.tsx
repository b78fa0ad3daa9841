import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { classNames } from '@/kit/classNames';
import { Tooltip, type TooltipTexts } from '../overlays/Tooltip';
import { Text, type TextValues } from '../text/Text';
import '@/kit/fields/FieldBox.css';
import './FieldFrame.css';

/** Where the field stands and what surrounds it. Every field passes these on. */
export interface FrameProps {
  title?: TextKey;
  inject?: TextValues;
  tooltip?: TooltipTexts;
  /** Width class. */
  width?: string;
  /** Class names. */
  style?: string;
  /** False takes the outline away. */
  border?: boolean;
  /** False takes the room around away. */
  margin?: boolean;
}

interface FieldFrameProps extends FrameProps {
  /** The control that the title names. */
  controlId?: string;
  children?: ReactNode;
}

export const titleIdOf = (controlId: string): string => `${controlId}-title`;

/** A button that holds a value is called by its title and that value, which has an id of its own. */
export const valueIdOf = (controlId: string): string => `${controlId}-value`;

/** Title and explanation of a field that is bound to a store. */
export function FieldFrame({
  title,
  inject,
  tooltip,
  width = 'wp100',
  style,
  border = true,
  margin = true,
  controlId,
  children,
}: FieldFrameProps) {
  const text = title && <Text id={title} value={title} inject={inject} />;
  return (
    <div
      className={classNames('FieldFrame', width, style)}
      data-borderless={border ? undefined : true}
      data-tight={margin ? undefined : true}
    >
      {(title || tooltip) && (
        <div className="FieldFrame--title">
          {controlId ? (
            <label id={titleIdOf(controlId)} htmlFor={controlId}>
              {text}
            </label>
          ) : (
            text
          )}
          {tooltip && <Tooltip {...tooltip} icon />}
        </div>
      )}
      {children}
    </div>
  );
}
