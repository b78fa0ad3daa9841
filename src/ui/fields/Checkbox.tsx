import { type ToggleProps, ToggleRow } from './ToggleRow';

export const Checkbox = (props: ToggleProps) => <ToggleRow {...props} role="checkbox" />;
