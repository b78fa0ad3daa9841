import { isNative } from '@/device/platform';
import { lazyScreen } from '@/kit/lazyScreen';
import type { GateProps } from './NativeVersionGate';

const NativeVersionGate = lazyScreen(() => import('./NativeVersionGate'));

/** Blocks outdated native builds. Browsers always load the newest build, so they skip the check. */
export function SupportedVersionGate({ children, fallback = null }: GateProps) {
  return isNative() ? <NativeVersionGate fallback={fallback}>{children}</NativeVersionGate> : children;
}
