/*
 * Globe with an equator; two curves form the meridians and meet the circle at its poles, (12, 3)
 * and (12, 21).
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

/** For the choice of a language. */
export function GlobeIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <circle cx="12" cy="12" r="9" />
      <path d="M3.25 12h17.5M12 3c2.5 2.4 3.75 5.4 3.75 9S14.5 18.6 12 21c-2.5-2.4-3.75-5.4-3.75-9S9.5 5.4 12 3Z" />
    </LineIcon>
  );
}
