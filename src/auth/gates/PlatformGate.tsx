import type { ReactNode } from 'react';
import { platform } from '@/device/platform';

/** Shows its content on the platforms that are named, such as "ios". */
export function PlatformGate({ anyOf = [], children }: { anyOf?: readonly string[]; children: ReactNode }) {
  return anyOf.includes(platform()) && children;
}
