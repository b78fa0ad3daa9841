/** What is raised when a service answers with anything but success. Each way to ask has a class of its own. */
export class UnsuccessfulReply extends Error {
  constructor(
    readonly status: number,
    readonly statusText: string,
    /** The JSON body of the reply, or null. */
    readonly data: unknown,
  ) {
    super(`${status} ${statusText}`);
  }
}

/** Reads a reply that is JSON; of any other there is no `data`. */
export async function readJson(reply: Response, Failure: typeof UnsuccessfulReply) {
  const isJson = Boolean(reply.headers.get('content-type')?.includes('application/json'));
  const data: unknown = isJson ? await reply.json() : null;
  if (!reply.ok) throw new Failure(reply.status, reply.statusText, data);
  return { isJson, data };
}
