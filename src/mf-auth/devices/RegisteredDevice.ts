import type { DevicePlatform } from './DeviceRow';

/** A device that the user-management service knows for the user. */
export interface RegisteredDevice {
  id: number;
  /** Until its owner gives it one, it may have none. */
  name?: string;
  model?: string;
  platform?: DevicePlatform;
  /** In milliseconds since 1970. */
  lastLogin?: number;
  /** It is the one in hand. */
  isCurrent: boolean;
  ip?: string;
  /** "PENDING_VERIFICATION" until the code for it has come back. */
  status: string;
}
