import { type ErrorCause, ErrorValue, fromServer, toResult } from './AppError';
import { objectCamelCase } from './keyCase';
import { locale } from './locale';

export type Token = string | null | undefined;
export type HeaderMap = Record<string, string>;
export type HeaderFactory = (context: { token: Token; language: string | undefined }) => HeaderMap;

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
    return this.send('GET', path, undefined, token, headers);
  }

  post<T = unknown>(
    path: string,
    body?: unknown,
    token?: Token,
    headers?: HeaderMap | null,
  ): Promise<T | ErrorValue> {
    return this.send('POST', path, body, token, headers);
  }

  put<T = unknown>(
    path: string,
    body?: unknown,
    token?: Token,
    headers?: HeaderMap | null,
  ): Promise<T | ErrorValue> {
    return this.send('PUT', path, body, token, headers);
  }

  /** A deletion carries no body; the argument keeps the four calls alike. */
  delete<T = unknown>(
    path: string,
    _body?: unknown,
    token?: Token,
    headers?: HeaderMap | null,
  ): Promise<T | ErrorValue> {
    return this.send('DELETE', path, undefined, token, headers);
  }

  private async send<T>(
    method: string,
    path: string,
    body: unknown,
    token: Token,
    extraHeaders: HeaderMap | null | undefined,
  ): Promise<T | ErrorValue> {
    const headers = this.getHeaders({ token, headers: extraHeaders });
    const request = { method, headers, body: encodeBody(body, headers) };
    const [failure, reply] = await toResult(
      fetch(joinAddress(this.baseURL, path), request).then(async (response) => ({
        response,
        data: parseBody(await response.text()),
      })),
    );
    if (!reply) return new ErrorValue({ endpoint: path, code: transportCode(failure) });

    const { response, data } = reply;
    const record = Object(data) as Record<string, unknown>;
    if (!response.ok) {
      const cause: ErrorCause = record.message
        ? { endpoint: path, code: record.code as string, message: fromServer(record.message) }
        : {
            endpoint: path,
            response: { status: response.status, headers: Object.fromEntries(response.headers), data },
          };
      return new ErrorValue(cause, response.status);
    }
    if (record.error) return new ErrorValue({ endpoint: path, message: fromServer(record.error) });
    return (this.camelCase ? objectCamelCase(data) : data) as T;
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
