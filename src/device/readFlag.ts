import { JsonStorage } from './jsonStorage';

/** A flag of the device. It was written by several versions, as a value or as its text; unreadable means no. */
export async function readFlag(key: string): Promise<boolean> {
  const value = await JsonStorage.get(key).catch(() => false);
  return value === true || value === 'true';
}
