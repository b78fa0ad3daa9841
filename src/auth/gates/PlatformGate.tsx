import type { ReactNode } from 'react';
import { platform } from '@/device/platform';

export function PlatformGate({ anyOf = [], children }: { anyOf?: readonly string[]; children: ReactNode }) {
  return anyOf.includes(platform()) && children;
}
