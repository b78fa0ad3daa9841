import { JsonStorage } from '@/device/jsonStorage';

const STORAGE_KEY = 'netflix_migration';
const MOST_PROMPTS = 3;

/** The counts are stored as a JSON text within a JSON text; damaged ones start anew. */
async function promptCounts(): Promise<Record<string, number>> {
  try {
    return Object(JSON.parse((await JsonStorage.get<string>(STORAGE_KEY)) ?? '{}'));
  } catch {
    return {};
  }
}

/**
 * Gives what counts one more prompt to migrate a group's plan. Nothing when the user has had enough of them on this device.
 */
export async function nextMigrationPrompt(userId: number): Promise<(() => Promise<void>) | undefined> {
  const counts = await promptCounts();
  const count = Number(counts[userId]) || 0;
  if (count >= MOST_PROMPTS) return undefined;
  return () => JsonStorage.set(STORAGE_KEY, JSON.stringify({ ...counts, [userId]: count + 1 }));
}
