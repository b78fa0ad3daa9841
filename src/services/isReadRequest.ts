/**
 * POST requests that only read data. Add yours here: every other POST counts as a change, which is never
 * retried automatically.
 */
const READ_PATHS =
  /\/(advertising\/getBanner|checkIfPosMustBeHidden|rating\/findByAdminIds|secrets\/getStatus|tokens\/(payment|renew)|verified)$/;

export const isReadRequest = (url: string, method = 'GET'): boolean =>
  method === 'GET' || READ_PATHS.test(url);
