import { dropConnections } from '../chat/rooms.ts';
import { state } from '../state.ts';

/** Signs an account out wherever its sessions have ids from one to another. */
export function endSessions(accountId: number, from: number, to = from): void {
  state.endedSessions.push({ accountId, from, to });
  // A chat that is open was let in by its token, and asks for it no more.
  dropConnections((one) => one.accountId === accountId && from <= one.sessionId && one.sessionId <= to);
}
