import { pageStorage } from '@/device/pageStorage';

const KEY = 'isFocused';

/** Whoever reloads the page while searching goes on typing. */
export const defaultSearchProps = {
  autoFocus: pageStorage.get(KEY) === 'true',
  onFocus: () => pageStorage.set(KEY, 'true'),
  onBlur: () => pageStorage.set(KEY, 'false'),
};
