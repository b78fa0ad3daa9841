import { pageStorage } from '@/device/pageStorage';

const KEY = 'isFocused';

const [navigation] = performance.getEntriesByType('navigation');
let isInterrupted = Object(navigation).type === 'reload' && pageStorage.get(KEY) === 'true';

/** Whoever reloads the page while searching goes on typing, in the first field that is there again. */
export const defaultSearchProps = {
  get autoFocus() {
    return isInterrupted;
  },
  onFocus() {
    isInterrupted = false;
    pageStorage.set(KEY, 'true');
  },
  onBlur: () => pageStorage.set(KEY, 'false'),
};
