import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Ends the request with an error response. Most have only a `message`; few also a `code`. */
export function refuse(status: ContentfulStatusCode, message: string, code?: string): never {
  throw new HTTPException(status, { res: Response.json({ message, code }, { status }) });
}

/** Error format of older endpoints: a sentence in `error`. */
export function refuseWithText(error: string): never {
  throw new HTTPException(409, { res: Response.json({ error }, { status: 409 }) });
}
