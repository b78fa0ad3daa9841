import { injectScript } from '@/lib/injectScript';
import type { UserInfo } from '../records';
import { settings } from '../settings';

type Command = [name: string, ...data: unknown[]];

declare global {
  /** Takes commands for the service. What it is told before the service's script is there waits in `q`. */
  var hj: { (...command: Command): void; q?: Command[] } | undefined;
  var _hjSettings: { hjid: number; hjsv: number } | undefined;
}

/** How the service's script expects to find the page. */
const SNIPPET_VERSION = 6;

/** In whole years; 0 where nobody knows. */
function ageFrom(birthday?: string | null): number {
  if (!birthday) return 0;
  const today = new Date().toISOString();
  const hasHadBirthday = today.slice(5, 10) >= birthday.slice(5, 10);
  return Number(today.slice(0, 4)) - Number(birthday.slice(0, 4)) - (hasHadBirthday ? 0 : 1);
}

const changeState = (state: string): void => globalThis.hj?.('stateChange', state);

/** Before `init` nothing is recorded. */
export const WebSessionRecorder = {
  init(): void {
    if (!mayLoadOutsideScripts()) return;
    const queue: Command[] = [];
    globalThis.hj ??= Object.assign((...command: Command) => void queue.push(command), { q: queue });
    globalThis._hjSettings = { hjid: Number.parseInt(settings.HOTJAR, 10), hjsv: SNIPPET_VERSION };
    globalThis.hj('tagRecording', [`app_version: ${settings.VERSION}`]);
    injectScript({ src: settings.HOTJAR_SCRIPT }).catch(console.warn);
  },
  /** Without the query, which may say more than where somebody is. */
  route: (path: string): void => changeState(path),
  modal: (name: string): void => changeState(`/modal/${name}`),
  user: (id: number): void => changeState(`/user_id/${id}`),
  funnel: (step: string): void => changeState(`/funnel/${step}`),

  identify(user: UserInfo, extra: object): void {
    globalThis.hj?.('identify', user.id, {
      registration: user.createdAt,
      id: user.id,
      lang: user.lang,
      country: user.marketCountry,
      age: ageFrom(user.birthday),
      ...extra,
    });
  },
};
