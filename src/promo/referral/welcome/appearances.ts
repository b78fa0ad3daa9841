import { JsonStorage } from '@/device/jsonStorage';

/** Both homes of the app have counted under this name since there were two. */
const KEY = 'referral_admin_modal_total_appearances';

const MOST = 3;

/** During which sessions somebody has closed the dialog, each known by when it expires. */
interface Appearances {
  id: number;
  appearances: number[];
}

async function read(): Promise<Appearances[]> {
  const stored = await JsonStorage.get<unknown>(KEY).catch(() => undefined);
  return Array.isArray(stored) ? stored : [];
}

const sessionsOf = (all: readonly Appearances[], userId: number): number[] =>
  all.find(({ id }) => id === userId)?.appearances ?? [];

/** Not more than three times for each user of the device, and once a session. */
export async function mayAppear(userId: number, session: number): Promise<boolean> {
  const sessions = sessionsOf(await read(), userId);
  return sessions.length < MOST && !sessions.includes(session);
}

export async function recordAppearance(userId: number, session: number): Promise<void> {
  const all = await read();
  const appearances = [...new Set([...sessionsOf(all, userId), session])];
  await JsonStorage.set(KEY, [...all.filter(({ id }) => id !== userId), { id: userId, appearances }]);
}
