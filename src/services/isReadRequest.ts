/**
 * POST requests that only read data. Add yours here: every other POST counts as a change, which is never
 * retried automatically.
 */
const QUESTIONS =
  /\/(advertising\/getBanner|checkIfPosMustBeHidden|rating\/findByAdminIds|secrets\/getStatus|tokens\/(payment|renew)|verified)$/;

/** Whether a request changes nothing, so that it is safe to retry. */
export const isReadRequest = (address: string, method = 'GET'): boolean =>
  method === 'GET' || QUESTIONS.test(address);
