import type { IconProps } from '../IconFrame';
import { LineIcon } from '../LineIcon';

/** The frame of the category icons: their line suits the larger size in which they are shown. */
export const CategoryFrame = (props: IconProps) => <LineIcon {...props} weight={2.25} />;
