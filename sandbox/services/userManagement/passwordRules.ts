import { refuse } from '../../refuse.ts';

/** Repeats the app's password rules, because callers can bypass the app. */
export function assertGoodPassword(password: string): void {
  const isGood =
    password.length >= 8 &&
    password.length <= 40 &&
    [/\d/, /[a-z]/, /[A-Z]/].every((rule) => rule.test(password));
  if (!isGood) refuse(400, 'The password does not meet the rules');
}
