import { forgetAttempts } from '../attempts.ts';
import { hashPassword } from '../passwords.ts';
import type { Account } from '../seeds/accounts.ts';
import { state } from '../state.ts';
import { newSessionId, type Session } from '../tokens.ts';
import { endSessions } from './endSessions.ts';

/**
 * Sets the password and ends all other access: sessions, phones with a PIN, and emailed reset links.
 *
 * `own` is the current session; it is missing when the password is reset by email. In that case, if the email
 * address was never verified, the social log-in is disabled too: a stranger may have signed up with the
 * address.
 */
export function setPassword(account: Account, password: string, own?: Session): void {
  account.passwordHash = hashPassword(password);
  account.passwordExpired = false;
  forgetAttempts(`log-in ${account.email}`);
  for (const [secret, { email }] of Object.entries(state.passwordLinks)) {
    if (email === account.email) delete state.passwordLinks[secret];
  }
  state.devices = state.devices.filter(
    ({ accountId, sessions }) => accountId !== account.id || (own && sessions.has(own.id)),
  );
  if (!own && !account.emailVerified) account.socialLogInIds = [];
  const last = newSessionId();
  if (own) endSessions(account.id, 0, own.id - 1);
  endSessions(account.id, own ? own.id + 1 : 0, last);
}
