import type { TextKey } from '@/i18n/Texts';
import type { FrameProps } from './FieldFrame';
import { FieldTitle } from './FieldTitle';
import { type ToggleProps, ToggleRow } from './ToggleRow';

interface SwitchRowProps extends ToggleProps, Pick<FrameProps, 'tooltip'> {
  /** Label of the row. If it is set, `title` is shown as a heading above the row. */
  placeholder?: TextKey;
}

export const SwitchRow = ({ placeholder, tooltip, ...row }: SwitchRowProps) => (
  <div className="ToggleRow--frame">
    {(placeholder || tooltip) && (
      <FieldTitle title={placeholder && row.title} inject={row.inject} tooltip={tooltip} />
    )}
    <ToggleRow {...row} title={placeholder ?? row.title} role="switch" />
  </div>
);
