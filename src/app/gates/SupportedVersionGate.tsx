import { isNative } from '@/device/platform';
import { lazyScreen } from '@/kit/lazyScreen';
import type { GateProps } from './NativeVersionGate';

const NativeVersionGate = lazyScreen(() => import('./NativeVersionGate'));

/** Refuses native builds that are too old. A browser always runs the newest build, so it has nothing to wait for. */
export function SupportedVersionGate({ children, fallback = null }: GateProps) {
  return isNative() ? <NativeVersionGate fallback={fallback}>{children}</NativeVersionGate> : children;
}
