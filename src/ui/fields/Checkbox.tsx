import { type ToggleProps, ToggleRow } from './ToggleRow';

/** Checkbox bound to a boolean, or to 0 or 1, in a store. */
export const Checkbox = (props: ToggleProps) => <ToggleRow {...props} role="checkbox" />;
