import { JsonStorage } from './jsonStorage';

/**
 * Reads a boolean from the device's storage. Some versions of the app stored it as text. False if it is
 * unreadable.
 */
export async function readFlag(key: string): Promise<boolean> {
  const value = await JsonStorage.get(key).catch(() => false);
  return value === true || value === 'true';
}
