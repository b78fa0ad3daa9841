/**
 * Base class of the errors thrown for responses without a 2xx status. Each fetch API has its own subclass.
 */
export class UnsuccessfulResponse extends Error {
  constructor(
    readonly status: number,
    readonly statusText: string,
    /** The response's JSON body, or null. */
    readonly data: unknown,
  ) {
    super(`${status} ${statusText}`);
  }
}

/** Some endpoints label a plain text as JSON, such as a URL or a status. */
function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (failure) {
    if (/^[\w-]/.test(text)) return text;
    throw failure;
  }
}

/**
 * Parses a JSON response; `data` is null for an empty body and for other content types. Throws `ErrorClass`
 * unless the status is 2xx.
 */
export async function readJson(response: Response, ErrorClass: typeof UnsuccessfulResponse) {
  const isJson = Boolean(response.headers.get('content-type')?.includes('application/json'));
  const text = isJson ? await response.text() : '';
  const data: unknown = text ? parseJson(text) : null;
  if (!response.ok) throw new ErrorClass(response.status, response.statusText, data);
  return { isJson, data };
}
