/** Status of the connection. Messages can be sent and received only while AUTHORIZED. */
export const ChatStatus = {
  /** Not connected, or disconnected. */
  CLOSE: 'CLOSE',
  PENDING: 'PENDING',
  AUTHORIZED: 'AUTHORIZED',
  /** The user isn't a member of the group. */
  NOT_AUTHORIZED: 'NOT_AUTHORIZED',
  ERROR: 'ERROR',
} as const;
export type ChatStatus = (typeof ChatStatus)[keyof typeof ChatStatus];

export type Id = number | string;

/** Message from the service, in one of two formats. Some fields have a different name in each. */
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

/** Payload of a frame. Which fields are present depends on the frame type. */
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
