import { Device, type DeviceInfo } from '@capacitor/device';

export type { DeviceInfo };

/** The identifier under which the user-management service knows this device; empty when it has none to tell. */
export async function readDeviceId(): Promise<string> {
  try {
    return (await Device.getId()).identifier ?? '';
  } catch (failure) {
    console.error('The device has no identifier', failure);
    return '';
  }
}

export async function readDeviceInfo(): Promise<Partial<DeviceInfo>> {
  try {
    return await Device.getInfo();
  } catch (failure) {
    console.error('The device tells nothing about itself', failure);
    return {};
  }
}
