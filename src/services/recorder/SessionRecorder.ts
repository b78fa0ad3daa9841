import { isNative } from '@/device/platform';
import { firstScreen } from '@/lib/firstScreen';
import { settings } from '../settings';
import type { WebSessionRecorder } from './WebSessionRecorder';

type Recorder = typeof WebSessionRecorder;

/** The start has the network for itself: what is reported before the recorder is there waits for it, in its order. */
const instance: Promise<Recorder> | undefined = settings.HOTJAR
  ? firstScreen.whenReady().then(async () => {
      if (isNative()) return (await import('./NativeSessionRecorder')).NativeSessionRecorder;
      return (await import('./WebSessionRecorder')).WebSessionRecorder;
    })
  : undefined;

const passOn =
  <Name extends keyof Recorder>(name: Name) =>
  (...given: Parameters<Recorder[Name]>): void => {
    instance?.then((recorder) => Reflect.apply(recorder[name], recorder, given)).catch(console.warn);
  };

/** Tells the service that records visits in browsers what the user does. Nobody waits for it, and it never fails. */
export const SessionRecorder = {
  init: passOn('init'),
  route: passOn('route'),
  modal: passOn('modal'),
  user: passOn('user'),
  identify: passOn('identify'),
  funnel: passOn('funnel'),
};
