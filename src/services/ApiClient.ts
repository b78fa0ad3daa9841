import { objectCamelCase } from '@/lib/keyCase';
import { locale } from '@/lib/locale';
import { addServerPrefix, ErrorValue, isError, toResult } from './AppError';
import { request, type Token } from './request';

export type HeaderMap = Record<string, string>;
export type HeaderFactory = (context: { token: Token; language: string | undefined }) => HeaderMap;

interface RequestOptions {
  method: string;
  path: string;
  body?: unknown;
  token: Token;
  headers: HeaderMap | null | undefined;
}

/** Parses JSON whatever the content type is; other bodies are returned as text. */
function parseBody(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

function joinUrl(baseUrl: string, path: string): string {
  if (/^[a-z][a-z\d+.-]*:\/\//i.test(path) || !baseUrl) return path;
  return `${baseUrl.replace(/\/$/, '')}/${path.replace(/^\//, '')}`;
}

/**
 * Client of one back-end service. Its methods never throw: they return the response's body or an
 * `ErrorValue`.
 */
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

  /** Sends no body; the parameter only gives all four methods the same signature. */
  delete<T = unknown>(
    path: string,
    _body?: unknown,
    token?: Token,
    headers?: HeaderMap | null,
  ): Promise<T | ErrorValue> {
    return this.send({ method: 'DELETE', path, token, headers });
  }

  private async send<T>({ method, path, body, token, headers }: RequestOptions): Promise<T | ErrorValue> {
    // Removes the query, which can contain user input or tokens, because errors end up in reports.
    const endpoint = path.replace(/\?.*/s, '');
    const exchange = async () =>
      request({
        url: joinUrl(this.baseURL, path),
        method,
        body: encodeBody(body),
        // Clients without a header factory send requests to any URL, so they only send a token that the
        // caller passes.
        token: this.headers ? token : (token ?? null),
        headers: (sentToken) => withContentType(this.getHeaders({ token: sentToken, headers }), body),
        read: (response) => this.read<T>(response, endpoint),
      });
    const [failure, result] = await toResult(exchange());
    if (!failure) return result as T;
    return isError(failure)
      ? failure
      : new ErrorValue({ endpoint, code: connectionErrorCode(failure) }, undefined, { cause: failure });
  }

  private async read<T>(response: Response, endpoint: string): Promise<T> {
    const { ok, status } = response;
    const data = parseBody(await response.text());
    const { message, error, ...body } = Object(data);
    const code = body.code ? String(body.code) : undefined;
    if (!ok && message) throw new ErrorValue({ endpoint, code, message: addServerPrefix(message) }, status);
    const headers = Object.fromEntries(response.headers);
    if (!ok) throw new ErrorValue({ endpoint, code, response: { status, headers, data } }, status);
    if (error) throw new ErrorValue({ endpoint, message: addServerPrefix(error) });
    return (this.camelCase ? objectCamelCase(data) : data) as T;
  }
}

function connectionErrorCode(failure: unknown): string {
  const { name, code } = Object(failure);
  if (name === 'AbortError' || name === 'TimeoutError') return 'ECONNABORTED';
  return typeof code === 'string' ? code : 'ERR_NETWORK';
}

function encodeBody(body: unknown): BodyInit | undefined {
  if (body === undefined || body === null) return undefined;
  return body instanceof FormData || typeof body === 'string' ? body : JSON.stringify(body);
}

function withContentType(headers: Headers, body: unknown): Headers {
  // The browser must set the content type of a form, as it contains the boundary between the parts.
  if (body instanceof FormData) headers.delete('Content-Type');
  else if (body !== undefined && body !== null && typeof body !== 'string' && !headers.has('Content-Type'))
    headers.set('Content-Type', 'application/json');
  return headers;
}
