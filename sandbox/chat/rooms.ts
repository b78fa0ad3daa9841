import { state } from '../state.ts';
import { isMember } from '../world/standing.ts';

/** What the chat sends; `status` tells success from each kind of failure. */
export interface Frame {
  type: string;
  message: { status?: string } & Record<string, unknown>;
}

/** One browser that has the chat open, whatever carries its frames. */
export interface Connection {
  accountId: number;
  /** The one that let it in. */
  sessionId: number;
  /** The room that it was let into. */
  groupId?: number;
  send(frame: Frame): void;
  /** Breaks off without a word, as a lost network does. */
  drop(): void;
}

const connections = new Set<Connection>();

export const connect = (connection: Connection) => connections.add(connection);

/** The owner, and whoever has paid, also while leaving. */
export function mayEnter(accountId: number, groupId: number): boolean {
  const group = state.groups.find(({ id }) => id === groupId);
  return Boolean(group && (group.ownerId === accountId || isMember({ id: accountId }, group)));
}

/** Nobody hears what is said after being out of the group. */
const inRoom = (groupId: number) =>
  [...connections].filter((one) => one.groupId === groupId && mayEnter(one.accountId, groupId));

export const isOnline = (accountId: number, groupId: number): boolean =>
  inRoom(groupId).some((one) => one.accountId === accountId);

export const isConnected = (accountId: number): boolean =>
  [...connections].some((one) => one.accountId === accountId);

export function tellRoom(groupId: number, frame: Frame): void {
  if (['silent', 'mute'].includes(state.chatMode)) return;
  for (const connection of inRoom(groupId)) connection.send(frame);
}

export function disconnect(connection: Connection): void {
  connections.delete(connection);
  const { accountId, groupId } = connection;
  if (groupId && !isOnline(accountId, groupId)) {
    tellRoom(groupId, { type: 'UserDisconnected', message: { userId: accountId } });
  }
}

/** All of them, or those that are meant. */
export function dropConnections(isMeant: (connection: Connection) => boolean = () => true): void {
  for (const connection of connections) if (isMeant(connection)) connection.drop();
}
