import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Ends a request with the services' common refusal. Callers read its reason as `message` or as `code`. */
export function refuse(status: ContentfulStatusCode, message: string, code = message): never {
  throw new HTTPException(status, { res: Response.json({ message, code }, { status }) });
}

/** Older calls give their reason in words of their own, as `error`. */
export function refuseInWords(error: string): never {
  throw new HTTPException(409, { res: Response.json({ error }, { status: 409 }) });
}
