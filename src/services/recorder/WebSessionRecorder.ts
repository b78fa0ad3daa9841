import { injectScript } from '@/lib/injectScript';
import type { UserInfo } from '../records';
import { settings } from '../settings';

type Command = [name: string, ...data: unknown[]];

declare global {
  /** Sends commands to the recording service. They are queued in `q` until its script has loaded. */
  var hj: { (...command: Command): void; q?: Command[] } | undefined;
  var _hjSettings: { hjid: number; hjsv: number } | undefined;
}

/** Version of the integration that the service's script expects. */
const SNIPPET_VERSION = 6;

/** Age in years; 0 if unknown. */
function ageFrom(birthday?: string | null): number {
  if (!birthday) return 0;
  const today = new Date().toISOString();
  const hasHadBirthday = today.slice(5, 10) >= birthday.slice(5, 10);
  return Number(today.slice(0, 4)) - Number(birthday.slice(0, 4)) - (hasHadBirthday ? 0 : 1);
}

const changeState = (state: string): void => globalThis.hj?.('stateChange', state);

/** Records nothing until `init` is called. */
export const WebSessionRecorder = {
  init(): void {
    if (!mayLoadOutsideScripts()) return;
    const queue: Command[] = [];
    globalThis.hj ??= Object.assign((...command: Command) => void queue.push(command), { q: queue });
    globalThis._hjSettings = { hjid: Number.parseInt(settings.HOTJAR, 10), hjsv: SNIPPET_VERSION };
    globalThis.hj('tagRecording', [`app_version: ${settings.VERSION}`]);
    injectScript({ src: settings.HOTJAR_SCRIPT }).catch(console.warn);
  },
  /** `path` must not include the query, which can contain personal data. */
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
