/** What the providers' scripts and the phone's plugin say when the person closes the window or says no. */
const dismissals = ['popup_closed_by_user', 'access_denied', 'user_cancelled_authorize', 'USER_CANCELLED'];

/** Tells a change of mind from a sign-in that went wrong. */
export function isDismissal(failure: unknown): boolean {
  const { error, code } = Object(failure);
  return dismissals.includes(error ?? code);
}
