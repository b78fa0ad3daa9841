import { afterAll, beforeAll, beforeEach } from 'vitest';
import { sleep } from '@/lib/sleep';
import { session } from '@/services/session';
import { createSandbox } from '../app.ts';
import { dropConnections } from '../chat/rooms.ts';
import type { Fault } from '../seeds/control.ts';
import { resetState, state } from '../state.ts';
import { issueToken } from '../tokens.ts';
import { clearStorage } from './clearStorage.ts';
import { SandboxSocket } from './SandboxSocket.ts';
import { loadThirdPartyScripts } from './thirdPartyScripts.ts';

/** Time for the app to process a response. */
const PROCESSING_MS = 50;

/**
 * Connects `fetch`, the chat's WebSocket and third-party scripts to an in-process back end, which is reset
 * before each test. Call it once at the top of a test file. Tests start signed out.
 */
export function useSandbox() {
  const app = createSandbox();
  const { fetch: originalFetch, WebSocket: originalWebSocket } = globalThis;

  const respond: typeof fetch = async (input, init) => {
    const request = new Request(input, init);
    if (new URL(request.url).origin !== window.location.origin) return originalFetch(request);
    const signal = init?.signal ?? request.signal;
    signal?.throwIfAborted();
    const aborted = new Promise<never>((_, reject) => {
      signal?.addEventListener('abort', () => reject(signal.reason), { once: true });
    });
    const response = await Promise.race([app.fetch(request), aborted]);
    if (response.type === 'error') throw new TypeError('Failed to fetch');
    return response;
  };

  const openRequests = new Set<Promise<unknown>>();
  const sandboxFetch: typeof fetch = (...request) => {
    const response = respond(...request);
    const completion: Promise<unknown> = response
      .catch(() => undefined)
      .then(() => openRequests.delete(completion));
    openRequests.add(completion);
    return response;
  };

  let stopScripts: () => void;
  beforeAll(() => {
    globalThis.fetch = sandboxFetch;
    Object.assign(globalThis, { WebSocket: SandboxSocket });
    stopScripts = loadThirdPartyScripts();
  });
  afterAll(() => {
    globalThis.fetch = originalFetch;
    globalThis.WebSocket = originalWebSocket;
    stopScripts();
  });
  beforeEach(async () => {
    dropConnections();
    resetState();
    session.setToken('');
    globalThis.sandboxOutside = { ...globalThis.sandboxOutside, account: undefined, captcha: 'pass' };
    await clearStorage();
  });

  return {
    /**
     * All data of the back end: add records before the app requests them, or check what the app has changed.
     */
    state,

    /** Signs in as a log-in does: sets the token of the session and stores it on the device. */
    async signIn(email: string): Promise<string> {
      const account = state.accounts.find((one) => one.email === email);
      if (!account) throw new Error(`The sandbox has no account ${email}`);
      const token = issueToken(account.id);
      session.setToken(token);
      await session.store({ token });
      return token;
    },

    /** Makes the next request to a path fail or respond late. */
    fault(fault: Omit<Fault, 'times'> & { times?: number }): void {
      state.faults.push({ times: 1, ...fault });
    },

    /**
     * Resolves once the app has received and processed all responses. Use it before checking that something
     * did not happen.
     */
    async waitForResponses(): Promise<void> {
      do {
        await Promise.all(openRequests);
        await sleep(PROCESSING_MS);
      } while (openRequests.size > 0);
    },

    /** Received requests, oldest first, optionally of one path. */
    requests: (path?: string) => state.requests.filter((one) => !path || one.path === path),

    /** Emails and text messages, newest first. */
    outbox: () => state.outbox,
  };
}
