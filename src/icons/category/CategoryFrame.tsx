import type { IconProps } from '../IconFrame';
import { LineIcon } from '../LineIcon';

/** Base of the category icons, with a stroke width for their larger size. */
export const CategoryFrame = (props: IconProps) => <LineIcon {...props} weight={2.25} />;
