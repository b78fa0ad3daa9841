import { readDeviceInfo } from '@/device/deviceInfo';
import { isNative } from '@/device/platform';
import { settings } from '@/services/settings';

async function readVersion(): Promise<string> {
  if (!isNative()) return settings.VERSION;
  const { App: NativeApp } = await import('@capacitor/app');
  return (await NativeApp.getInfo()).version;
}

/** What helps support to understand a fault. A phone that doesn't tell its version keeps nobody from asking. */
export async function readAppDetails(): Promise<Record<string, unknown>> {
  const [version, device] = await Promise.all([
    readVersion().catch(() => settings.VERSION),
    readDeviceInfo(),
  ]);
  return { version, ...device };
}
