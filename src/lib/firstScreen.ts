import { whenIdle } from './whenIdle';

let tell: () => void;
const shown = new Promise<void>((resolve) => {
  tell = resolve;
});

/** The start has the network for itself: what nobody waits for comes once the first screen can be used. */
export const firstScreen = {
  stands: () => tell(),
  whenItStands: (): Promise<unknown> => shown.then(whenIdle),
};
