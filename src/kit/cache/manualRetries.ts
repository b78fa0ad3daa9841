/** How often somebody has pressed to try again. What failed before that is asked for anew, however fresh the failure is. */
export const manualRetries = { count: 0 };
