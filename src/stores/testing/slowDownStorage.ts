import { vi } from 'vitest';
import { JsonStorage } from '@/device/jsonStorage';
import { sleep } from '@/lib/sleep';

export function slowDownStorage(): void {
  const { get, set } = JsonStorage;
  vi.spyOn(JsonStorage, 'get').mockImplementation((key) => sleep(5).then(() => get(key)) as never);
  vi.spyOn(JsonStorage, 'set').mockImplementation((key, value) => sleep(5).then(() => set(key, value)));
}
