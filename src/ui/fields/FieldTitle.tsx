import { Tooltip } from '../overlays/Tooltip';
import { Text } from '../text/Text';
import type { FrameProps } from './FieldFrame';
import './FieldTitle.css';

/** Title with a tooltip, for fields without an outline. */
export const FieldTitle = ({ title, inject, tooltip }: Pick<FrameProps, 'title' | 'inject' | 'tooltip'>) => (
  <div className="FieldTitle">
    <Text id={title} value={title} inject={inject} />
    {tooltip && <Tooltip {...tooltip} icon />}
  </div>
);
