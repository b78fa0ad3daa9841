/*
 * Nested ridges of a fingerprint under one wide arc. All of them share a path, in which every M
 * lifts the pen and starts a new ridge.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function FingerprintIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M12 11.5v2.25c0 2.4-.45 4.7-1.35 6.75M8.25 19.25c.7-1.7 1.05-3.55 1.05-5.5v-2.25a2.7 2.7 0 0 1 5.4 0v2.25c0 2.15-.3 4.2-.95 6.15M5.55 16.9c.3-1 .45-2.05.45-3.15V11.5a6 6 0 0 1 12 0v2.25c0 1.45-.15 2.85-.4 4.2M3.4 8.4A9.3 9.3 0 0 1 20.6 8.4" />
    </LineIcon>
  );
}
