import { urlPath } from '@/lib/urls';

/** `uuid` is the id of this device. The service marks it as `isCurrent` in the response. */
export const devicesPath = (uuid: string): string => urlPath`/device/getRegisteredDevices?loggedUuid=${uuid}`;
