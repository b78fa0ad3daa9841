import { dropConnections } from '../chat/rooms.ts';
import { state } from '../state.ts';

/** Signs the account out of the sessions with ids from `from` to `to`. */
export function endSessions(accountId: number, from: number, to = from): void {
  state.endedSessions.push({ accountId, from, to });
  // Chats verify the token only when they connect, so open ones are disconnected.
  dropConnections(
    (connection) =>
      connection.accountId === accountId && from <= connection.sessionId && connection.sessionId <= to,
  );
}
