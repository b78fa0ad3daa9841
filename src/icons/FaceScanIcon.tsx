/*
 * Small relative of FaceIcon, based on LineIcon. Both paths set a black stroke of their own, which
 * beats the inherited currentColor, so the text colour doesn't reach them.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function FaceScanIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path
        stroke="#000"
        d="M3 7.75V5.5A2.5 2.5 0 0 1 5.5 3h2.25M16.25 3h2.25A2.5 2.5 0 0 1 21 5.5v2.25M21 16.25v2.25a2.5 2.5 0 0 1-2.5 2.5h-2.25M7.75 21H5.5A2.5 2.5 0 0 1 3 18.5v-2.25"
      />
      <path stroke="#000" d="M8.25 8.75v1.5M15.75 8.75v1.5M12.25 8.75v3.75h-1M8.5 15.5a5 5 0 0 0 7 0" />
    </LineIcon>
  );
}
