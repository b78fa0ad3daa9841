import { forgetAttempts, limitAttempts } from '../attempts.ts';
import { isCorrectPassword } from '../passwords.ts';
import type { Account } from '../seeds/accounts.ts';
import { state } from '../state.ts';

/** Limits wrong passwords per email address, across all endpoints. */
export function findByPassword(email: string, password: string): Account | undefined {
  const attemptsKey = `log-in ${email}`;
  limitAttempts(attemptsKey, { allowed: 5, minutes: 15, message: 'TOO_MANY_ATTEMPTS' });
  const account = state.accounts.find((one) => one.email === email);
  if (!account?.passwordHash || !isCorrectPassword(password, account.passwordHash)) return undefined;
  forgetAttempts(attemptsKey);
  return account;
}
