import { JsonStorage } from '@/device/jsonStorage';

/** Storage key of all `Appearances`. Renaming it would reset the counts on users' devices. */
const KEY = 'referral_admin_modal_total_appearances';

const MAX_APPEARANCES = 3;

/** The sessions in which a user has closed the dialog. A session is identified by its expiry time. */
interface Appearances {
  id: number;
  appearances: number[];
}

async function readAppearances(): Promise<Appearances[]> {
  const stored = await JsonStorage.get<unknown>(KEY).catch(() => undefined);
  return Array.isArray(stored) ? stored : [];
}

const sessionsOf = (all: readonly Appearances[], userId: number): number[] =>
  all.find(({ id }) => id === userId)?.appearances ?? [];

/** The dialog opens once per session, and at most three times per user on each device. */
export async function mayAppear(userId: number, session: number): Promise<boolean> {
  const sessions = sessionsOf(await readAppearances(), userId);
  return sessions.length < MAX_APPEARANCES && !sessions.includes(session);
}

export async function recordAppearance(userId: number, session: number): Promise<void> {
  const all = await readAppearances();
  const appearances = [...new Set([...sessionsOf(all, userId), session])];
  await JsonStorage.set(KEY, [...all.filter(({ id }) => id !== userId), { id: userId, appearances }]);
}
