import { pageStorage } from './pageStorage';
import { tabChannel } from './tabChannel';

/** Begins like the keys of `userStorage`, so that a sign-out or another sign-in removes it. */
const KEY = 'user:bankRef';

/**
 * Id of a bank connection that the user has authorized and whose transactions aren't imported yet. Phones may end the
 * page that waits for it while the bank's own app is open.
 */
export const authorizedBank = {
  get: (): string | null => pageStorage.get(KEY),
  forget: (): void => pageStorage.remove(KEY),
};

/** Passes the result of a bank's authorization to the page that waits for it. */
export function passOnBankResult(query: string | undefined): void {
  const parameters = new URLSearchParams(query);
  const ref = parameters.get('ref');
  const error = parameters.get('error') ?? '';
  if (ref && !error) pageStorage.set(KEY, ref);
  const channel = tabChannel('nordigen_channel');
  channel.postMessage(JSON.stringify({ ref, error, details: parameters.get('details') ?? '' }));
  channel.close();
}
