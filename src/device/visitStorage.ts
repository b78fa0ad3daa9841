import { pageStorage } from './pageStorage';
import { isNative } from './platform';
import { tabStorage } from './tabStorage';

/**
 * Phones and tablets can stop the app and their browsers at any time. Browsers then lose the storage of their tabs.
 * iPads call themselves Macs, and many Android tablets Linux computers: their touch screen tells.
 */
export const canBeStopped = (): boolean =>
  isNative() ||
  /Android|iPhone/.test(navigator.userAgent) ||
  (/Mac|Linux/.test(navigator.userAgent) && navigator.maxTouchPoints > 0);

const storage = () => (canBeStopped() ? pageStorage : tabStorage);

/**
 * Storage for the duration of a visit. On computers it is deleted with the tab, because another person may use
 * the browser next. Where the visit can be stopped, the storage is persistent: save an expiry date with the
 * value.
 */
export const visitStorage: typeof tabStorage = {
  get: (key) => storage().get(key),
  set: (key, value) => storage().set(key, value),
  remove: (key) => storage().remove(key),
  keys: () => storage().keys(),
};
