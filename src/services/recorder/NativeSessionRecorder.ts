import type { WebSessionRecorder } from './WebSessionRecorder';

const nothing = () => undefined;

/** On phones nobody is recorded. */
export const NativeSessionRecorder: typeof WebSessionRecorder = {
  init: nothing,
  route: nothing,
  modal: nothing,
  user: nothing,
  identify: nothing,
  funnel: nothing,
};
