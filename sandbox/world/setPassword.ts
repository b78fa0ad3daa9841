import { forgetAttempts } from '../attempts.ts';
import { hashPassword } from '../passwords.ts';
import type { Account } from '../seeds/accounts.ts';
import { state } from '../state.ts';
import { newSessionId, type Session } from '../tokens.ts';
import { endSessions } from './endSessions.ts';

/**
 * Whoever changes the password shuts everybody else out: other sessions, phones with a PIN, and links that were mailed to
 * choose a password. `own` is the session of the change, if somebody is signed in. Without one, a mail has led here: if nobody
 * had confirmed the address, whoever signed up with it by a provider may be somebody else.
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
  if (!own && !account.emailVerified) account.opensBy = [];
  const last = newSessionId();
  if (own) endSessions(account.id, 0, own.id - 1);
  endSessions(account.id, own ? own.id + 1 : 0, last);
}
