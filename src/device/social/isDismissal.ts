/** Error codes of the providers' scripts and the phone's plugin when the user cancels. */
const DISMISSAL_CODES = [
  'popup_closed_by_user',
  'access_denied',
  'user_cancelled_authorize',
  'USER_CANCELLED',
];

export function isDismissal(failure: unknown): boolean {
  const { error, code } = Object(failure);
  return DISMISSAL_CODES.includes(error ?? code);
}
