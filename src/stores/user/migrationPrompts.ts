import { JsonStorage } from '@/device/jsonStorage';

const STORAGE_KEY = 'netflix_migration';
const MAX_PROMPTS = 3;

/** The counts are stored as JSON within a JSON string. Damaged ones are reset. */
async function promptCounts(): Promise<Record<string, number>> {
  try {
    return Object(JSON.parse((await JsonStorage.get<string>(STORAGE_KEY)) ?? '{}'));
  } catch {
    return {};
  }
}

/**
 * Returns a function that counts one more prompt, or undefined when the user has had the maximum on this
 * device.
 */
export async function nextMigrationPrompt(userId: number): Promise<(() => Promise<void>) | undefined> {
  const counts = await promptCounts();
  const count = Number(counts[userId]) || 0;
  if (count >= MAX_PROMPTS) return undefined;
  return () => JsonStorage.set(STORAGE_KEY, JSON.stringify({ ...counts, [userId]: count + 1 }));
}
