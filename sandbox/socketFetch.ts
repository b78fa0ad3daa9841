import type { Http2Bindings, HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Hono } from 'hono';
import type { Env } from './http.ts';

/** Handles requests from a real socket. Breaks the connection if the response is `Response.error()`. */
export const socketFetch =
  (app: Hono<Env>) =>
  async (request: Request, env: HttpBindings | Http2Bindings): Promise<Response> => {
    const response = await app.fetch(request, env as HttpBindings);
    if (response.type !== 'error') return response;
    env.incoming.socket.destroy();
    return RESPONSE_ALREADY_SENT;
  };
