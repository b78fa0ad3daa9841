import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Ends a request with the services' common refusal: JSON with `message`, and `code` where a caller reads it. */
export function refuse(status: ContentfulStatusCode, message: string, code?: string): never {
  throw new HTTPException(status, { res: Response.json({ message, code }, { status }) });
}
