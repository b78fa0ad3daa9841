import type { Hono } from 'hono';
import type { Env } from '../http.ts';

interface Options {
  /** Forms and strings are sent as they are, anything else as JSON. */
  body?: unknown;
  /** Says that the body is plain text instead of JSON. */
  isText?: boolean;
  token?: string;
}

/** Sends a request to the back end, by POST if it has a body, and returns the parsed response. */
export async function send(app: Hono<Env>, path: string, { body, isText, token }: Options) {
  const headers = new Headers();
  if (token) headers.set('Authorization', `Bearer ${token}`);
  const isForm = body instanceof FormData;
  if (body !== undefined && !isForm) headers.set('Content-Type', isText ? 'text/plain' : 'application/json');
  const response = await app.request(path, {
    method: body === undefined ? 'GET' : 'POST',
    headers,
    body: isForm || typeof body === 'string' ? body : JSON.stringify(body),
  });
  const text = await response.text();
  const isJson = text && response.headers.get('content-type')?.includes('json');
  return { status: response.status, body: isJson ? JSON.parse(text) : text };
}
