import { pageStorage } from './pageStorage';
import { isNative } from './platform';
import { tabStorage } from './tabStorage';

const storage = () => (isNative() ? pageStorage : tabStorage);

/**
 * For as long as a visit lasts. In a browser that is the tab, as others may use it next. Phones end an app whenever they need
 * the memory: what is kept there outlives that, and whoever keeps it says for how long.
 */
export const visitStorage: typeof tabStorage = {
  get: (key) => storage().get(key),
  set: (key, value) => storage().set(key, value),
  remove: (key) => storage().remove(key),
  keys: () => storage().keys(),
};
