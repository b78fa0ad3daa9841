import type { DeviceInfo } from '@capacitor/device';
import { isNative } from './platform';

export type { DeviceInfo };

const load = () => import('@capacitor/device');

const ID_KEY = '_capuid';

/** Id of this browser, stored under the same key that Capacitor's device plugin uses. */
function browserId(): string {
  const id = localStorage.getItem(ID_KEY) ?? crypto.randomUUID();
  localStorage.setItem(ID_KEY, id);
  return id;
}

/** Id of this device for the user-management service, or an empty string if there is none. */
export async function readDeviceId(): Promise<string> {
  try {
    if (!isNative()) return browserId();
    const { Device } = await load();
    return (await Device.getId()).identifier ?? '';
  } catch (failure) {
    console.error("Can't read the device id", failure);
    return '';
  }
}

export async function readDeviceInfo(): Promise<Partial<DeviceInfo>> {
  try {
    const { Device } = await load();
    return await Device.getInfo();
  } catch (failure) {
    console.error("Can't read the device info", failure);
    return {};
  }
}
