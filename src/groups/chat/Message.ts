import dayjs from 'dayjs';
import type { ChatMessageData, Id } from './ChatFrame';

/** A message as the app holds it. */
export interface Message {
  id: Id;
  text: string;
  /** Nobody for messages of the service. */
  sender: Id | undefined;
  /** Of a sender who isn't in the group any more, if the service still says. */
  senderName: string | undefined;
  senderImage: string | undefined;
  sentAt: number;
  /** When the sender's day began on this device's clock. */
  day: number;
  origin: 'BOT' | 'SUPPORT' | 'MEMBER';
}

export function toMessage(data: ChatMessageData): Message {
  const sentAt = dayjs(data.sentDate ?? data.createdAt);
  const origin = data.messageOrigin;
  return {
    id: data.id,
    text: data.content ?? data.message ?? '',
    sender: data.userId ?? data.sender,
    senderName: data.userName || undefined,
    senderImage: data.userImage || undefined,
    sentAt: sentAt.valueOf(),
    day: sentAt.startOf('day').valueOf(),
    origin: origin === 'BOT' || origin === 'SUPPORT' ? origin : 'MEMBER',
  };
}

/** The service may take off the space around a text. */
export const isSameText = (one: string | undefined, other: string | undefined): boolean =>
  one?.trim() === other?.trim();

/** The messages of a page. */
export const oldestFirst = (page: readonly ChatMessageData[] | undefined): Message[] =>
  Object.values(page ?? [])
    .map(toMessage)
    .reverse();

export function isNotIn(messages: readonly Message[]): (message: Message) => boolean {
  const known = new Set(messages.map(({ id }) => id));
  return ({ id }) => !known.has(id);
}
