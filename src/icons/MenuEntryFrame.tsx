import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

/** Base of the menu icons. Grey by default. */
export const MenuEntryFrame = (props: IconProps) => <LineIcon color="action" {...props} weight={1.5} />;
