import type { WebSessionRecorder } from './WebSessionRecorder';

const nothing = () => undefined;

/** The native apps don't record sessions. */
export const NativeSessionRecorder: typeof WebSessionRecorder = {
  init: nothing,
  route: nothing,
  modal: nothing,
  user: nothing,
  identify: nothing,
  funnel: nothing,
};
