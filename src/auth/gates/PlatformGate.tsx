import type { ReactNode } from 'react';
import { platform } from '@/device/platform';

/** Renders its children on the given platforms, such as "ios". */
export function PlatformGate({ anyOf = [], children }: { anyOf?: readonly string[]; children: ReactNode }) {
  return anyOf.includes(platform()) && children;
}
