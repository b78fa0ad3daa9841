import { afterAll, beforeAll, beforeEach } from 'vitest';
import { sleep } from '@/lib/sleep';
import { session } from '@/services/session';
import { createSandbox } from '../app.ts';
import { dropConnections } from '../chat/rooms.ts';
import type { Fault } from '../seeds/control.ts';
import { resetState, state } from '../state.ts';
import { issueToken } from '../tokens.ts';
import { clearStorage } from './clearStorage.ts';
import { loadOutsideScripts } from './outsideScripts.ts';
import { SandboxSocket } from './SandboxSocket.ts';

/** In which the app takes in an answer. */
const MOMENT_MS = 50;

/**
 * Routes `fetch`, the chat's socket and the scripts of outside services to the back end in the same process, fresh before each test: call
 * it once at the top of a test file. Nobody is signed in until the test says so.
 */
export function useSandbox() {
  const app = createSandbox();
  const { fetch: outsideFetch, WebSocket: outsideSocket } = globalThis;

  const answer: typeof fetch = async (input, init) => {
    const request = new Request(input, init);
    if (new URL(request.url).origin !== window.location.origin) return outsideFetch(request);
    const signal = init?.signal ?? request.signal;
    signal?.throwIfAborted();
    const aborted = new Promise<never>((_, reject) => {
      signal?.addEventListener('abort', () => reject(signal.reason), { once: true });
    });
    const reply = await Promise.race([app.fetch(request), aborted]);
    if (reply.type === 'error') throw new TypeError('Failed to fetch');
    return reply;
  };

  const open = new Set<Promise<unknown>>();
  const sandboxFetch: typeof fetch = (...request) => {
    const reply = answer(...request);
    const ended: Promise<unknown> = reply.catch(() => undefined).then(() => open.delete(ended));
    open.add(ended);
    return reply;
  };

  let stopScripts: () => void;
  beforeAll(() => {
    globalThis.fetch = sandboxFetch;
    Object.assign(globalThis, { WebSocket: SandboxSocket });
    stopScripts = loadOutsideScripts();
  });
  afterAll(() => {
    globalThis.fetch = outsideFetch;
    globalThis.WebSocket = outsideSocket;
    stopScripts();
  });
  beforeEach(async () => {
    dropConnections();
    resetState();
    session.hold('');
    globalThis.sandboxOutside = { ...globalThis.sandboxOutside, account: undefined, captcha: 'pass' };
    await clearStorage();
  });

  return {
    /** The whole back end: arrange records before the app asks, or read what it changed. */
    state,

    /** Signs the account in as a finished log-in leaves it: token held by the session and stored on the device. */
    async signIn(email: string): Promise<string> {
      const account = state.accounts.find((one) => one.email === email);
      if (!account) throw new Error(`The sandbox has no account ${email}`);
      const token = issueToken(account.id);
      session.hold(token);
      await session.store({ token });
      return token;
    },

    /** Arranges how the next request to a path goes wrong, or how late it is answered. */
    fault(fault: Omit<Fault, 'times'> & { times?: number }): void {
      state.faults.push({ times: 1, ...fault });
    },

    /** Settles once the app has all its answers, late ones too: what it hasn't made of them by then never comes. */
    async hasAnswered(): Promise<void> {
      do {
        await Promise.all(open);
        await sleep(MOMENT_MS);
      } while (open.size > 0);
    },

    /** What arrived, oldest first; with a path, only requests to it. */
    requests: (path?: string) => state.requests.filter((one) => !path || one.path === path),

    /** Mails and text messages, newest first. */
    outbox: () => state.outbox,
  };
}
