import { state } from '../state.ts';
import { isMember } from '../world/standing.ts';

export interface Frame {
  type: string;
  message: { status?: string } & Record<string, unknown>;
}

/** An open chat connection: a WebSocket, or its replacement in tests. */
export interface Connection {
  accountId: number;
  sessionId: number;
  /** Set once the client has joined the group's chat. */
  groupId?: number;
  send(frame: Frame): void;
  /** Closes the connection abruptly, as a network failure does. */
  drop(): void;
}

const connections = new Set<Connection>();

export const connect = (connection: Connection) => connections.add(connection);

/** True for the owner and for members who have paid, including those who are leaving. */
export function canEnterChat(accountId: number, groupId: number): boolean {
  const group = state.groups.find(({ id }) => id === groupId);
  return Boolean(group && (group.ownerId === accountId || isMember({ id: accountId }, group)));
}

/** Excludes users who left the group while they had the chat open. */
const connectionsIn = (groupId: number) =>
  [...connections].filter((one) => one.groupId === groupId && canEnterChat(one.accountId, groupId));

export const isOnline = (accountId: number, groupId: number): boolean =>
  connectionsIn(groupId).some((one) => one.accountId === accountId);

export const isConnected = (accountId: number): boolean =>
  [...connections].some((one) => one.accountId === accountId);

export function broadcast(groupId: number, frame: Frame): void {
  if (['silent', 'mute'].includes(state.chatMode)) return;
  for (const connection of connectionsIn(groupId)) connection.send(frame);
}

export function disconnect(connection: Connection): void {
  connections.delete(connection);
  const { accountId, groupId } = connection;
  if (groupId && !isOnline(accountId, groupId)) {
    broadcast(groupId, { type: 'UserDisconnected', message: { userId: accountId } });
  }
}

export function dropConnections(matches: (connection: Connection) => boolean = () => true): void {
  for (const connection of connections) if (matches(connection)) connection.drop();
}
