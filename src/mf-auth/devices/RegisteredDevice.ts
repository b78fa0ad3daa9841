import type { DevicePlatform } from './DeviceRow';

export interface RegisteredDevice {
  id: number;
  /** Undefined until the user names the device. */
  name?: string;
  model?: string;
  platform?: DevicePlatform;
  /** In ms since 1970. */
  lastLogin?: number;
  isCurrent: boolean;
  ip?: string;
  /** "PENDING_VERIFICATION" until the user has entered the code sent by SMS. */
  status: string;
}
