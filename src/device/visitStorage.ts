import { pageStorage } from './pageStorage';
import { isNative } from './platform';
import { tabStorage } from './tabStorage';

const storage = () => (isNative() ? pageStorage : tabStorage);

/**
 * Storage for the duration of a visit. In browsers it is deleted with the tab, because another person may use
 * the browser next. Phones can stop the app at any time, so the storage is persistent there: save an expiry
 * date with the value.
 */
export const visitStorage: typeof tabStorage = {
  get: (key) => storage().get(key),
  set: (key, value) => storage().set(key, value),
  remove: (key) => storage().remove(key),
  keys: () => storage().keys(),
};
