import { observable, runInAction } from 'mobx';
import { SecureStorage } from '@/device/secureStorage';
import { tabChannel } from '@/device/tabChannel';
import { clearPrefetchedResponses } from './prefetchedResponses';
import { SESSION_KEY } from './sessionKey';

/** What a sign-in hands over, and what is kept on the device for the next start. */
export interface AuthPayload {
  token: string;
}

const held = observable.box('');
/** From the first token on the device's copy says nothing more: after a sign-out it may still be there for a while. */
let isRestored = false;
const changeListeners = new Set<() => void>();

/** The tabs of a browser share what is stored, so they tell each other when it changes. */
const otherTabs = tabChannel('mivelo-session');

/**
 * The one session of the page: stores, fetchers, cache keys and micro-frontends ask here whose it is.
 * It holds the empty text while nobody is signed in.
 */
export const session = {
  get token(): string {
    return held.get();
  },

  /** Whoever has just signed out must not be signed in again without asking for it. An expired session is no sign-out. */
  hasSignedOut: false,

  hold(token: string): void {
    if (token === held.get()) return;
    isRestored = true;
    heldClaims = undefined;
    // They contain the token.
    if (held.get()) clearPrefetchedResponses();
    if (token) session.hasSignedOut = false;
    runInAction(() => held.set(token));
    for (const listener of changeListeners) listener();
  },

  /** Calls back at every sign-in and sign-out; gives the way to stop it. */
  onChange(listener: () => void): () => void {
    changeListeners.add(listener);
    return () => changeListeners.delete(listener);
  },

  /** Calls back when another tab has signed out, or signed somebody in. */
  onChangeElsewhere(listener: () => void): void {
    otherTabs.onmessage = async () => {
      const stored = await session.stored().catch(() => undefined);
      if ((stored?.token ?? '') !== session.token) listener();
    };
  },

  /** What the last sign-in stored. Fails when nothing readable is there. */
  async stored(): Promise<Partial<AuthPayload>> {
    const { value } = await SecureStorage.get({ key: SESSION_KEY });
    const payload: unknown = JSON.parse(value);
    if (typeof payload !== 'object' || payload === null)
      throw new Error('The stored sign-in is not a record');
    return payload;
  },

  async store(payload: AuthPayload): Promise<void> {
    await SecureStorage.set({ key: SESSION_KEY, value: JSON.stringify(payload) });
    otherTabs.postMessage('changed');
  },

  async forget(): Promise<void> {
    await SecureStorage.remove({ key: SESSION_KEY });
    otherTabs.postMessage('changed');
  },
};

/** The token of the current session; at start, before the session is restored, the stored one. */
export async function getAuthorizationToken(): Promise<string> {
  if (isRestored) return session.token;
  const payload = await session.stored().catch(() => undefined);
  return isRestored || typeof payload?.token !== 'string' ? session.token : payload.token;
}

interface TokenClaims {
  sub?: unknown;
  exp?: unknown;
}

/** Of the session that is held. Everybody asks for them, and nothing of them stays after it. */
let heldClaims: TokenClaims | undefined;

/** The claims of a JSON Web Token; a damaged token has none. */
function readClaims(token: string): TokenClaims {
  try {
    const payload = (token.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/');
    const bytes = Uint8Array.from(atob(payload), (character) => character.charCodeAt(0));
    return Object(JSON.parse(new TextDecoder().decode(bytes)));
  } catch {
    // Outside input: an unreadable token ends at log-in, never in a crash.
    return {};
  }
}

function claimsOf(token: string): TokenClaims {
  if (token !== held.get()) return readClaims(token);
  heldClaims ??= readClaims(token);
  return heldClaims;
}

/** Whom a token speaks for; this scopes everything that is cached. */
export function subjectOf(token: string): string | undefined {
  const { sub } = claimsOf(token);
  return (typeof sub === 'string' && sub) || typeof sub === 'number' ? String(sub) : undefined;
}

/** Tells the owners of two tokens apart, whatever is readable of them; empty for nobody. */
export const userOf = (token: string): string => subjectOf(token) ?? token;

/** In seconds, as the token says it. */
export function expiryOf(token: string): number | undefined {
  const { exp } = claimsOf(token);
  return typeof exp === 'number' ? exp : undefined;
}

/** Milliseconds until a token expires; 0 for one that says nothing readable about it. */
export function msUntilTokenExpiry(token: string): number {
  const expiry = expiryOf(token);
  return expiry === undefined ? 0 : expiry * 1000 - Date.now();
}
