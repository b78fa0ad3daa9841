/**
 * Number of times the user has clicked on a retry button. Requests that failed before the last click are sent
 * again, however recent the failure is.
 */
export const manualRetries = { count: 0 };
