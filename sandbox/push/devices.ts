/** A browser or phone that the push service can reach, under the user id that the app gave it. */
interface Device {
  userId: number;
  send(message: PushMessage): void;
}

/** What the service hands over as it is. The app reads its own names in it. */
export type PushMessage = Record<string, unknown>;

const PUSH_PATH = '/_sandbox/outside/push';

const devices = new Set<Device>();

/** Whom the address of a socket names; nobody when it isn't one of the push service. */
export function receiverIn(address = ''): number | undefined {
  const { pathname, searchParams } = new URL(address, 'http://localhost');
  return pathname === PUSH_PATH ? Number(searchParams.get('user')) : undefined;
}

/** Gives the way to take the device off again. */
export function addDevice(device: Device): () => void {
  devices.add(device);
  return () => devices.delete(device);
}

/** Brings a message to all devices of an account, and says how many there are. */
export function push(accountId: number, message: PushMessage): number {
  const reached = [...devices].filter(({ userId }) => userId === accountId);
  for (const device of reached) device.send(message);
  return reached.length;
}
