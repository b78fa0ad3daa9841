import { type ToggleProps, ToggleRow } from './ToggleRow';

/** A box that ticks a flag, or a number that is 0 or 1, in a store. */
export const Checkbox = (props: ToggleProps) => <ToggleRow {...props} role="checkbox" />;
