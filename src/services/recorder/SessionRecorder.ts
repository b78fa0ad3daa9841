import { isNative } from '@/device/platform';
import { firstScreen } from '@/lib/firstScreen';
import { settings } from '../settings';
import type { WebSessionRecorder } from './WebSessionRecorder';

type Recorder = typeof WebSessionRecorder;

/**
 * Loads the recorder after the first screen, so that it doesn't delay the start. Earlier calls run in order
 * once it is loaded.
 */
const instance: Promise<Recorder> | undefined = settings.HOTJAR
  ? firstScreen.whenReady().then(async () => {
      if (isNative()) return (await import('./NativeSessionRecorder')).NativeSessionRecorder;
      return (await import('./WebSessionRecorder')).WebSessionRecorder;
    })
  : undefined;

const passOn =
  <Name extends keyof Recorder>(name: Name) =>
  (...args: Parameters<Recorder[Name]>): void => {
    instance?.then((recorder) => Reflect.apply(recorder[name], recorder, args)).catch(console.warn);
  };

/** Reports the user's actions to the session recording service. Calls return immediately and never throw. */
export const SessionRecorder = {
  init: passOn('init'),
  route: passOn('route'),
  modal: passOn('modal'),
  user: passOn('user'),
  identify: passOn('identify'),
  funnel: passOn('funnel'),
};
