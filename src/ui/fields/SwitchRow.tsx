import type { TextKey } from '@/i18n/Texts';
import { FieldFrame, type FrameProps } from './FieldFrame';
import { type ToggleProps, ToggleRow } from './ToggleRow';

interface SwitchRowProps extends ToggleProps, Pick<FrameProps, 'tooltip' | 'width' | 'margin'> {
  /** The label of the row; the title then stands above it. */
  placeholder?: TextKey;
}

/** A switch over a flag, or a number that is 0 or 1, in a store. */
export function SwitchRow({ placeholder, tooltip, width, margin, ...row }: SwitchRowProps) {
  return (
    <FieldFrame
      title={placeholder && row.title}
      inject={row.inject}
      tooltip={tooltip}
      width={width}
      margin={margin}
      border={false}
    >
      <ToggleRow {...row} title={placeholder ?? row.title} role="switch" />
    </FieldFrame>
  );
}
