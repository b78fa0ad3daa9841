import dayjs from 'dayjs';
import type { ChatMessageData, Id } from './ChatFrame';

export interface Message {
  id: Id;
  text: string;
  /** Undefined for messages of the service. */
  sender: Id | undefined;
  /** The service includes the name for senders who have left the group. */
  senderName: string | undefined;
  senderImage: string | undefined;
  sentAt: number;
  /** Timestamp of the start of the day, in the time zone of the device. */
  day: number;
  origin: 'BOT' | 'SUPPORT' | 'MEMBER';
}

export function toMessage(data: ChatMessageData): Message {
  const sentAt = dayjs(data.sentDate || data.createdAt || undefined);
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

/** Ignores surrounding whitespace, which the service may trim. */
export const isSameText = (one: string | undefined, other: string | undefined): boolean =>
  one?.trim() === other?.trim();

/** Converts a page of messages, which the service sorts newest first. */
export const oldestFirst = (page: readonly ChatMessageData[] | undefined): Message[] =>
  Object.values(page ?? [])
    .map(toMessage)
    .reverse();

export function isNotIn(messages: readonly Message[]): (message: Message) => boolean {
  const ids = new Set(messages.map(({ id }) => id));
  return ({ id }) => !ids.has(id);
}
