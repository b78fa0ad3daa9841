import { pageStorage } from '@/device/pageStorage';
import { holdWhile, whenReleased } from '@/device/tabLock';
import { session, subjectOf } from '@/services/session';

/** It outlives the sign-out. Only whose group it is about is kept, and nothing of what was typed. */
const keyOf = (groupId: number | string): string =>
  `credentials-on-their-way:${subjectOf(session.token)}:${groupId}`;

/**
 * Remembers that credentials are being saved until their owner has heard how that went. Whoever is signed out before, also
 * by another tab, or closes the app, is told at the next log-in.
 */
export async function rememberSaving(
  groupId: number | string,
  saving: Promise<boolean | undefined>,
): Promise<boolean | undefined> {
  const key = keyOf(groupId);
  pageStorage.set(key, '1');
  holdWhile(key, saving);
  const isSaved = await saving;
  if (isSaved !== undefined) pageStorage.remove(key);
  return isSaved;
}

export const forgetSaving = (groupId: string): void => pageStorage.remove(keyOf(groupId));

/** The user's groups of which that was never heard. What another tab is saving just now is for that one to tell. */
export async function findUnheardSavings(): Promise<string[]> {
  const start = keyOf('');
  const find = () => pageStorage.keys().filter((key) => key.startsWith(start));
  await Promise.all(find().map(whenReleased));
  return find().map((key) => key.slice(start.length));
}
