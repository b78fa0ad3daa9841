import { SecureStorage } from '@/device/secureStorage';
import { JobQueue } from '@/lib/JobQueue';
import { withQuery } from '@/lib/urls';
import { captchaHeader } from '@/services/captcha';
import { request } from '@/services/request';
import { settings } from '@/services/settings';

export type SignInCredentials =
  | { provider: 'INTERNAL'; username: string; password: string }
  | { provider: 'GOOGLE' | 'FACEBOOK' | 'APPLE'; token: string };

export interface AuthRequestOptions {
  recaptchaToken?: string;
  params?: Record<string, string | number | null | undefined>;
  headers?: Record<string, string>;
}

export interface AuthSession {
  readonly token: string;
  readonly [detail: string]: unknown;
}

interface AuthStateChange {
  action: 'sign-in' | 'sign-up' | 'sign-out';
  session?: AuthSession;
}

type Listener = (change: AuthStateChange) => void;

const STORAGE_KEY = 'AuthClient__Session';

function parseObject(text: string): Record<string, unknown> {
  try {
    const body: unknown = JSON.parse(text);
    return typeof body === 'object' ? { ...body } : {};
  } catch {
    return {};
  }
}

/**
 * The service may also report a refusal with status 200, and an error or no token in the body. A sign-up that
 * returns a token has succeeded even if the body contains an error.
 */
async function readSession(response: Response, action: 'sign-in' | 'sign-up'): Promise<AuthSession> {
  const body = parseObject(await response.text());
  const { error, token } = body;
  const isRefused = Boolean(error) && action === 'sign-in';
  if (response.ok && !isRefused && typeof token === 'string' && token) return { ...body, token };
  const reason = response.ok && error ? { message: error } : {};
  throw Object.assign(new Error(), body, reason, { status: response.status });
}

/**
 * Obtains a session for the log-in and sign-up screens. Unlike the service clients, its methods throw on
 * failure. The caller passes the token to `session`, from which the rest of the app reads it.
 */
class SessionClient {
  /** The last session obtained on this device. Restored after a restart. */
  session: AuthSession | undefined;

  readonly #listeners = new Set<Listener>();
  /**
   * Storage operations run one after another: a pending write must not finish after the removal at sign-out.
   */
  readonly #steps = new JobQueue();

  constructor(readonly apiUrl: string) {
    this.onAuthStateChange(({ session }) => this.#queue(() => this.#keep(session)));
    this.#queue(() => this.#restore());
  }

  signIn(credentials: SignInCredentials, options?: AuthRequestOptions): Promise<AuthSession> {
    if (credentials.provider !== 'INTERNAL')
      return this.#open('sign-in', '/user/v2/authorize', credentials, options);
    const { username, password } = credentials;
    return this.#open('sign-in', '/auth', { email: username, password }, options);
  }

  signUp(record: object, options?: AuthRequestOptions): Promise<AuthSession> {
    return this.#open('sign-up', '/user/v2/create', record, options);
  }

  signOut(): void {
    this.#announce({ action: 'sign-out' });
  }

  onAuthStateChange(listener: Listener): { remove: () => void } {
    this.#listeners.add(listener);
    return { remove: () => this.#listeners.delete(listener) };
  }

  async #open(
    action: 'sign-in' | 'sign-up',
    path: string,
    body: object,
    { recaptchaToken, params = {}, headers }: AuthRequestOptions = {},
  ): Promise<AuthSession> {
    const session = await request({
      url: withQuery(this.apiUrl.replace(/\/$/, '') + path, params),
      method: 'POST',
      token: null,
      headers: () =>
        new Headers({ ...captchaHeader(recaptchaToken), 'Content-Type': 'application/json', ...headers }),
      body: JSON.stringify(body),
      read: (response) => readSession(response, action),
    });
    this.#announce({ action, session });
    return session;
  }

  #announce(change: AuthStateChange): void {
    for (const listener of this.#listeners) listener(change);
  }

  #queue(step: () => Promise<void>): void {
    this.#steps.add(step).catch((failure) => console.error('The last session could not be stored', failure));
  }

  async #keep(session: AuthSession | undefined): Promise<void> {
    this.session = undefined;
    if (session) await SecureStorage.set({ key: STORAGE_KEY, value: JSON.stringify(session) });
    else await SecureStorage.remove({ key: STORAGE_KEY });
    this.session = session && Object.freeze(session);
  }

  async #restore(): Promise<void> {
    const storedSession = await SecureStorage.get({ key: STORAGE_KEY }).catch(() => undefined);
    const { token, ...details } = parseObject(storedSession?.value ?? '');
    if (typeof token === 'string') this.session = Object.freeze({ ...details, token });
  }
}

export const AuthClient = new SessionClient(settings.UMS);
