interface Device {
  userId: number;
  send(message: PushMessage): void;
}

/** Payload that the service passes on unchanged. The app defines the fields. */
export type PushMessage = Record<string, unknown>;

const PUSH_PATH = '/_sandbox/outside/push';

const devices = new Set<Device>();

/** Returns the user id from the URL of a push connection, or undefined for any other URL. */
export function receiverIdOf(url = ''): number | undefined {
  const { pathname, searchParams } = new URL(url, 'http://localhost');
  return pathname === PUSH_PATH ? Number(searchParams.get('user')) : undefined;
}

/** Returns a function that removes the device. */
export function addDevice(device: Device): () => void {
  devices.add(device);
  return () => devices.delete(device);
}

/** Sends a message to all devices of an account and returns their number. */
export function push(accountId: number, message: PushMessage): number {
  const receivers = [...devices].filter(({ userId }) => userId === accountId);
  for (const device of receivers) device.send(message);
  return receivers.length;
}
