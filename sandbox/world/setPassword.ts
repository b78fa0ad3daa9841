import { forgetAttempts } from '../attempts.ts';
import { hashPassword } from '../passwords.ts';
import type { Account } from '../seeds/accounts.ts';
import { state } from '../state.ts';
import { newSessionId, type Session } from '../tokens.ts';
import { endSessions } from './endSessions.ts';

/**
 * Sets the password and ends all other access: sessions, phones with a PIN, and emailed reset links.
 *
 * Pass `currentSession` to keep that session. A reset by email has none. It also removes the social log-in if
 * the email address was never verified, because a stranger may have signed up with that address.
 */
export function setPassword(account: Account, password: string, currentSession?: Session): void {
  account.passwordHash = hashPassword(password);
  account.passwordExpired = false;
  forgetAttempts(`log-in ${account.email}`);
  for (const [secret, { email }] of Object.entries(state.passwordLinks)) {
    if (email === account.email) delete state.passwordLinks[secret];
  }
  state.devices = state.devices.filter(
    ({ accountId, sessions }) =>
      accountId !== account.id || (currentSession && sessions.has(currentSession.id)),
  );
  if (!currentSession && !account.emailVerified) account.socialLogInIds = [];
  const lastSessionId = newSessionId();
  if (currentSession) endSessions(account.id, 0, currentSession.id - 1);
  endSessions(account.id, currentSession ? currentSession.id + 1 : 0, lastSessionId);
}
