import { isNative } from './platform';

/** Asks a browser's user about notifications. Phones ask by themselves. */
export const pushConsent = {
  /** A browser asks once: after a "no" only its settings change that. */
  isOpen: (): boolean =>
    !isNative() &&
    'PushManager' in window &&
    'Notification' in window &&
    Notification.permission === 'default',
  ask: (): Promise<unknown> => Notification.requestPermission(),
};
