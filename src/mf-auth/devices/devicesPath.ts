import { address } from '@/lib/address';

/** Where the user's devices are. The service says which one is that of `uuid`. */
export const devicesPath = (uuid: string): string => address`/device/getRegisteredDevices?loggedUuid=${uuid}`;
