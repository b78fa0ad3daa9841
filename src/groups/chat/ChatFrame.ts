/** How the chat stands. Only an AUTHORIZED one takes and brings messages. */
export const ChatStatus = {
  /** Nobody is connected, or the connection is gone. */
  CLOSE: 'CLOSE',
  PENDING: 'PENDING',
  AUTHORIZED: 'AUTHORIZED',
  /** The chat is for the people of the group only. */
  NOT_AUTHORIZED: 'NOT_AUTHORIZED',
  /** It could not be opened. */
  ERROR: 'ERROR',
} as const;
export type ChatStatus = (typeof ChatStatus)[keyof typeof ChatStatus];

export type Id = number | string;

/** A message as the service writes it, in one of its two ways. */
export interface ChatMessageData {
  id: Id;
  content?: string;
  message?: string;
  sender?: Id;
  userId?: Id;
  userName?: string;
  userImage?: string;
  sentDate?: string;
  createdAt?: string;
  messageOrigin?: string;
}

/** Somebody who belongs to the group. */
export interface ChatMessenger {
  id: Id;
  name: string;
  surname: string;
  avatar?: string;
  status: 'ONLINE' | 'OFFLINE';
  lastSeenMessageId?: Id;
  lastLogin?: string;
}

export type FrameType =
  | 'JoinChat'
  | 'SendMessage'
  | 'GetUnreadMessages'
  | 'GetMessengers'
  | 'PinMessage'
  | 'SetLastSeenMessage'
  | 'UserDisconnected'
  | 'MessengerIsWriting'
  | 'GetPinnedMessage';

/** What a frame of the service says. Which fields it has depends on the frame's type. */
export interface FrameMessage {
  status?: string;
  messageId: Id;
  content: string;
  sender: Id;
  sentDate: string;
  userId: Id;
  unreadMessages: ChatMessageData[];
  lastPage: number;
  messengers: ChatMessenger[];
  lastSeenMessageId: Id;
  message?: ChatMessageData;
}

export interface ChatFrame {
  type: FrameType;
  message: FrameMessage;
}
