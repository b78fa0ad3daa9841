import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

/** The frame of the icons in the menu, grey unless the caller says another colour. */
export const MenuEntryFrame = (props: IconProps) => <LineIcon color="action" {...props} weight={1.5} />;
