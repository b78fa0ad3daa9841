import type { WebSessionRecorder } from './WebSessionRecorder';

const noop = () => undefined;

/** The native apps don't record sessions. */
export const NativeSessionRecorder: typeof WebSessionRecorder = {
  init: noop,
  route: noop,
  modal: noop,
  user: noop,
  identify: noop,
  funnel: noop,
};
