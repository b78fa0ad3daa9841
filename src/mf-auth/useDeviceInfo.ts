import { use } from 'react';
import { readDeviceId, readDeviceInfo } from '@/device/deviceInfo';

async function readOwnDevice() {
  const [{ name, model, osVersion }, uuid] = await Promise.all([readDeviceInfo(), readDeviceId()]);
  return { uuid, name, model, osVersion };
}

let deviceInfoPromise: ReturnType<typeof readOwnDevice> | undefined;

/** Id, name and model of this device. Suspends until they are known. */
export function useDeviceInfo() {
  deviceInfoPromise ??= readOwnDevice();
  return use(deviceInfoPromise);
}
