import { use } from 'react';
import { readDeviceId, readDeviceInfo } from '@/device/deviceInfo';

async function readOwnDevice() {
  const [{ name, model, osVersion }, uuid] = await Promise.all([readDeviceInfo(), readDeviceId()]);
  return { uuid, name, model, osVersion };
}

let reading: ReturnType<typeof readOwnDevice> | undefined;

/** The device in hand, as the user-management service knows it. The screen waits until it has told about itself. */
export function useDeviceInfo() {
  reading ??= readOwnDevice();
  return use(reading);
}
