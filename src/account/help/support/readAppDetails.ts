import { readAppVersion } from '@/device/appVersion';
import { readDeviceInfo } from '@/device/deviceInfo';

/** What helps support to understand a fault. */
export async function readAppDetails(): Promise<Record<string, unknown>> {
  const [version, device] = await Promise.all([readAppVersion(), readDeviceInfo()]);
  return { version, ...device };
}
