import { objectCamelCase } from '@/lib/keyCase';
import { locale } from '@/lib/locale';
import { ErrorValue, type FailedReply, fromServer, toResult } from './AppError';
import { getAuthorizationToken } from './session';

/** Absent: the session's own. Null: none, as for what guests ask. */
export type Token = string | null | undefined;
export type HeaderMap = Record<string, string>;
export type HeaderFactory = (context: { token: Token; language: string | undefined }) => HeaderMap;

interface Call {
  method: string;
  path: string;
  body?: unknown;
  token: Token;
  headers: HeaderMap | null | undefined;
}

interface Reply extends FailedReply {
  ok: boolean;
}

/** A body is JSON whenever its text is, whatever it was declared to be. */
function parseBody(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

function joinAddress(base: string, path: string): string {
  if (/^[a-z][a-z\d+.-]*:\/\//i.test(path) || !base) return path;
  return `${base.replace(/\/$/, '')}/${path.replace(/^\//, '')}`;
}

/** One back-end service. A call always completes: with the reply's body, or with an `ErrorValue`. */
export class ApiClient {
  constructor(
    readonly baseURL: string,
    readonly headers?: HeaderFactory,
    readonly camelCase = true,
  ) {}

  getHeaders({ token, headers }: { token?: Token; headers?: HeaderMap | null }): Headers {
    const merged = new Headers();
    const layers = [
      typeof token === 'string' ? { Authorization: `Basic ${token}` } : {},
      this.headers?.({ token, language: locale.language }) ?? {},
      headers ?? {},
    ];
    for (const [name, value] of layers.flatMap((layer) => Object.entries(layer))) merged.set(name, value);
    return merged;
  }

  get<T = unknown>(path: string, token?: Token, headers?: HeaderMap | null): Promise<T | ErrorValue> {
    return this.send({ method: 'GET', path, token, headers });
  }

  post<T = unknown>(
    path: string,
    body?: unknown,
    token?: Token,
    headers?: HeaderMap | null,
  ): Promise<T | ErrorValue> {
    return this.send({ method: 'POST', path, body, token, headers });
  }

  put<T = unknown>(
    path: string,
    body?: unknown,
    token?: Token,
    headers?: HeaderMap | null,
  ): Promise<T | ErrorValue> {
    return this.send({ method: 'PUT', path, body, token, headers });
  }

  /** A deletion carries no body; the argument keeps the four calls alike. */
  delete<T = unknown>(
    path: string,
    _body?: unknown,
    token?: Token,
    headers?: HeaderMap | null,
  ): Promise<T | ErrorValue> {
    return this.send({ method: 'DELETE', path, token, headers });
  }

  private async send<T>(call: Call): Promise<T | ErrorValue> {
    const endpoint = call.path;
    const [failure, reply] = await toResult(this.exchange(call));
    if (!reply) return new ErrorValue({ endpoint, code: transportCode(failure) });

    const { ok, status, headers, data } = reply;
    const { message, code, error } = Object(data);
    if (!ok && message) return new ErrorValue({ endpoint, code, message: fromServer(message) }, status);
    if (!ok) return new ErrorValue({ endpoint, response: { status, headers, data } }, status);
    if (error) return new ErrorValue({ endpoint, message: fromServer(error) });
    return (this.camelCase ? objectCamelCase(data) : data) as T;
  }

  /** Raises when no reply came, also because the request could not even be written. */
  private async exchange({ method, path, body, token: given, headers: own }: Call): Promise<Reply> {
    // Only our own services have a say in the headers; an outside one must never see the session's token.
    const token = given === undefined && this.headers ? (await getAuthorizationToken()) || null : given;
    const headers = this.getHeaders({ token, headers: own });
    // What concerns a user must not stay in the browser's cache after the sign-out.
    const request: RequestInit = { method, headers, body: encodeBody(body, headers), cache: 'no-store' };
    const reply = await fetch(joinAddress(this.baseURL, path), request);
    const data = parseBody(await reply.text());
    return { ok: reply.ok, status: reply.status, headers: Object.fromEntries(reply.headers), data };
  }
}

function transportCode(failure: unknown): string {
  const { name } = Object(failure);
  return name === 'AbortError' || name === 'TimeoutError' ? 'ECONNABORTED' : 'ERR_NETWORK';
}

/** Records and lists go out as JSON, forms and texts as they are, numbers as their digits. */
function encodeBody(body: unknown, headers: Headers): BodyInit | undefined {
  if (body === undefined || body === null) return undefined;
  if (body instanceof FormData) {
    // Only the browser knows the boundary between the parts of its form.
    headers.delete('Content-Type');
    return body;
  }
  if (typeof body === 'string') return body;
  if (!headers.has('Content-Type')) headers.set('Content-Type', 'application/json');
  return JSON.stringify(body);
}
