import { observable, runInAction } from 'mobx';
import { platform } from '@/device/platform';
import { SecureStorage } from '@/device/secureStorage';
import { tabChannel } from '@/device/tabChannel';
import { visitedFlag } from '@/device/visitedFlag';
import { withTimeout } from '@/lib/withTimeout';
import { clearPrefetchedResponses } from './prefetchedResponses';
import { SESSION_KEY } from './sessionKey';

/** Result of a sign-in, stored on the device for the next start. */
export interface AuthPayload {
  token: string;
}

const currentToken = observable.box('');
/**
 * Set once the page has had a token. From then on the stored copy is ignored: it may still exist for a moment
 * after a sign-out.
 */
let isRestored = false;
/** Enough to recognise a token, but not to use it: nothing usable may stay in memory after a sign-out. */
const suffixOf = (token: unknown) => String(token).slice(-8);
/** End of the token before the last change. */
let previousSuffix = '';
/** Limits how long an expired session delays the log-in if the storage doesn't respond. */
const READ_TIMEOUT_MS = 1000;
const changeListeners = new Set<() => void>();

/** Tabs share the stored session and notify each other of changes. */
const otherTabs = tabChannel('mivelo-session');

/** The current session. `token` is empty while no user is signed in. */
export const session = {
  get token(): string {
    return currentToken.get();
  },

  /** Prevents an automatic sign-in after a sign-out. Not set when the session has expired. */
  hasSignedOut: false,

  setToken(token: string): void {
    if (token === currentToken.get()) return;
    isRestored = true;
    currentClaims = undefined;
    previousSuffix = suffixOf(currentToken.get());
    // The prefetched responses include the token.
    if (previousSuffix) clearPrefetchedResponses();
    if (token) session.hasSignedOut = false;
    runInAction(() => currentToken.set(token));
    for (const listener of changeListeners) listener();
  },

  onChange(listener: () => void): () => void {
    changeListeners.add(listener);
    return () => changeListeners.delete(listener);
  },

  /** Calls back when the user has signed in or out in another tab. There is no way to unsubscribe. */
  onChangeElsewhere(listener: () => void): void {
    otherTabs.onmessage = async () => {
      const storedSession = await session.stored().catch(() => undefined);
      if ((storedSession?.token ?? '') !== session.token) listener();
    };
  },

  /** Reads the stored session. Rejects if it is missing or invalid. */
  async stored(): Promise<Partial<AuthPayload>> {
    const { value } = await SecureStorage.get({ key: SESSION_KEY });
    // When the app is deleted, iPhones keep the keychain, but not the flag that each sign-in sets.
    if (platform() === 'ios' && (await visitedFlag.isMissing()))
      throw new Error('The stored session belongs to a former installation');
    const payload: unknown = JSON.parse(value);
    if (typeof payload !== 'object' || payload === null)
      throw new Error('The stored session is not an object');
    return payload;
  },

  async store(payload: AuthPayload): Promise<void> {
    await SecureStorage.set({ key: SESSION_KEY, value: JSON.stringify(payload) });
    otherTabs.postMessage('changed');
  },

  async forget(): Promise<void> {
    // While a tab was asleep, its session may have expired, and the user may have signed in again in another
    // tab.
    const canBeNewer = previousSuffix && !session.hasSignedOut;
    const storedSession =
      canBeNewer && (await withTimeout(session.stored(), READ_TIMEOUT_MS).catch(() => undefined));
    if (storedSession && suffixOf(storedSession.token) !== previousSuffix) return;
    await SecureStorage.remove({ key: SESSION_KEY });
    otherTabs.postMessage('changed');
  },
};

/**
 * The token of the current session. At the start, before the session is restored, returns the stored token.
 */
export async function getAuthorizationToken(): Promise<string> {
  if (isRestored) return session.token;
  const payload = await session.stored().catch(() => undefined);
  return isRestored || typeof payload?.token !== 'string' ? session.token : payload.token;
}

interface TokenClaims {
  sub?: unknown;
  exp?: unknown;
}

let currentClaims: TokenClaims | undefined;

/** Parses the claims of a JSON Web Token. Returns an empty record if it is invalid. */
function readClaims(token: string): TokenClaims {
  try {
    const payload = (token.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/');
    const bytes = Uint8Array.from(atob(payload), (character) => character.charCodeAt(0));
    return Object(JSON.parse(new TextDecoder().decode(bytes)));
  } catch {
    return {};
  }
}

function claimsOf(token: string): TokenClaims {
  if (token !== currentToken.get()) return readClaims(token);
  currentClaims ??= readClaims(token);
  return currentClaims;
}

/** The user id in a token. It is part of the keys of all cached data. */
export function subjectOf(token: string): string | undefined {
  const { sub } = claimsOf(token);
  return (typeof sub === 'string' && sub) || typeof sub === 'number' ? String(sub) : undefined;
}

/** Identifies a token's user, even if the token can't be parsed. Empty if no user is signed in. */
export const userOf = (token: string): string => subjectOf(token) ?? token;

/** Expiry as a Unix timestamp in seconds. */
export function tokenExpiry(token: string): number | undefined {
  const { exp } = claimsOf(token);
  return typeof exp === 'number' ? exp : undefined;
}

/** Milliseconds until a token expires; 0 if its expiry can't be read. */
export function msUntilTokenExpiry(token: string): number {
  const expiry = tokenExpiry(token);
  return expiry === undefined ? 0 : expiry * 1000 - Date.now();
}
