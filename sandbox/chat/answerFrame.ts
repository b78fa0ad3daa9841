/*
 * Answers the chat's frames. answerFrame parses the text, respondTo finds the handler and checks
 * group, access and chat mode, and the handler reads or changes the shared state. A returned value
 * goes back to the sender as a frame of the same type, while news for the whole chat goes out
 * through broadcast. A connection must send JoinChat first, since the other types need the group
 * it stores.
 */
import type { Account } from '../seeds/accounts.ts';
import type { ChatMessage } from '../seeds/chat.ts';
import type { Group } from '../seeds/groups.ts';
import { pictureOf } from '../shapes/pictures.ts';
import { state } from '../state.ts';
import { findAccount } from '../world/find.ts';
import { membersOf } from '../world/standing.ts';
import { broadcast, type Connection, canEnterChat, type Frame, isOnline } from './rooms.ts';
import { MAX_MESSAGE_LENGTH, sendMessage } from './sendMessage.ts';

const PAGE_SIZE = 30;

interface RequestFields {
  postId: number;
  content: string;
  page: number;
  messageId: number;
  pinned: boolean;
}

type ResponseMessage = Frame['message'];
type FrameHandler = (
  request: Partial<RequestFields>,
  group: Group,
  connection: Connection,
) => ResponseMessage | undefined;

/**
 * The filter makes a new array, so a handler may reverse the result without disturbing the state.
 */
const messagesOf = ({ id }: Group): ChatMessage[] =>
  state.chatMessages.filter(({ groupId }) => groupId === id);

const messageBody = ({ id, content, senderId, sentDate, messageOrigin }: ChatMessage) => ({
  id,
  content,
  sender: senderId,
  sentDate,
  messageOrigin,
});

/**
 * Somebody who hasn't marked a message as seen in this group gets null, also while the group has
 * no entry in chatSeen.
 */
const messenger = ({ id, name, surname, image, lastSession }: Account, group: Group) => ({
  id,
  name,
  surname,
  avatar: pictureOf({ image }),
  status: isOnline(id, group.id) ? 'ONLINE' : 'OFFLINE',
  lastSeenMessageId: state.chatSeen[group.id]?.[id] ?? null,
  lastLogin: lastSession,
});

function messengers(group: Group): ResponseMessage {
  const ids = [group.ownerId, ...membersOf(group).map(({ accountId }) => accountId)];
  return { status: 'SUCCESS', messengers: ids.map((id) => messenger(findAccount(id), group)) };
}

/**
 * Handlers by frame type. The returned value is sent to the client alone; `broadcast` sends to everyone in
 * the chat.
 */
const handlers: Record<string, FrameHandler> = {
  JoinChat(_request, group, connection) {
    // respondTo compares later frames with this id. Joining another group replaces it, so a
    // connection belongs to one chat at a time.
    connection.groupId = group.id;
    // Sent directly rather than returned, so that the joiner gets the permission before the list
    // of people, and gets it even in the mute mode.
    connection.send({ type: 'JoinChat', message: { status: 'AUTHORIZED' } });
    broadcast(group.id, { type: 'GetMessengers', message: messengers(group) });
    return undefined;
  },

  SendMessage({ content }, group, { accountId }) {
    if (!findAccount(accountId).risk.writeInChat) return { status: 'NOT_AUTHORIZED' };
    // Blank text is refused, but the length is measured with the surrounding spaces.
    if (!content?.trim() || content.length > MAX_MESSAGE_LENGTH) return { status: 'INVALID_MESSAGE' };
    sendMessage({ id: accountId }, group, content);
    return undefined;
  },

  GetUnreadMessages({ page = 0 }, group) {
    // With 70 messages, page 2 holds the oldest 10, and lastPage is ceil(70 / 30) - 1 = 2. An
    // empty chat gives 0, not -1.
    const newestFirst = messagesOf(group).reverse();
    return {
      status: 'SUCCESS',
      unreadMessages: newestFirst.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE).map(messageBody),
      lastPage: Math.max(0, Math.ceil(newestFirst.length / PAGE_SIZE) - 1),
    };
  },

  GetMessengers: (_request, group) => messengers(group),

  PinMessage({ messageId, pinned }, group, { accountId }) {
    const message = messagesOf(group).find(({ id }) => id === messageId);
    // Only the owner may pin or unpin, and only a message of this group; both failures get the
    // same answer.
    if (!message || group.ownerId !== accountId) return { status: 'NOT_AUTHORIZED' };
    // A group has one pin, so a new one replaces the old.
    if (pinned) state.chatPins[group.id] = message.id;
    else delete state.chatPins[group.id];
    broadcast(group.id, {
      type: 'PinMessage',
      message: { status: pinned ? 'PINNED' : 'UNPINNED', messageId: message.id },
    });
    return undefined;
  },

  GetPinnedMessage(_request, group) {
    // Without a pin nothing matches, and the undefined message drops out of the JSON.
    const pinned = messagesOf(group).find(({ id }) => id === state.chatPins[group.id]);
    return { status: 'SUCCESS', message: pinned && messageBody(pinned) };
  },

  SetLastSeenMessage(_request, group, { accountId }) {
    const lastSeenMessageId = messagesOf(group).at(-1)?.id ?? null;
    if (!lastSeenMessageId) return { status: 'NO_MESSAGES' };
    // The copy also covers a group's first entry, because spreading undefined adds nothing.
    state.chatSeen[group.id] = { ...state.chatSeen[group.id], [accountId]: lastSeenMessageId };
    broadcast(group.id, {
      type: 'SetLastSeenMessage',
      message: { status: 'SUCCESS', lastSeenMessageId, userId: accountId },
    });
    return undefined;
  },

  MessengerIsWriting(_request, group, { accountId }) {
    broadcast(group.id, { type: 'MessengerIsWriting', message: { status: 'SUCCESS', userId: accountId } });
    return undefined;
  },
};

function respondTo(
  type: string,
  request: Partial<RequestFields>,
  connection: Connection,
): ResponseMessage | undefined {
  const handler = handlers[type];
  if (!handler) {
    const call = `CHAT ${type}`;
    // An unknown type is noted once, however often it is sent.
    if (!state.missing.includes(call)) state.missing.push(call);
    return { status: 'UNKNOWN_TYPE' };
  }
  const group = state.groups.find(({ id }) => id === Number(request.postId));
  // JoinChat is exempt, as it is what sets the connection's group. Access is checked anew for each
  // frame, so somebody who loses it is refused even on an open connection.
  const hasJoined = type === 'JoinChat' || connection.groupId === group?.id;
  if (!group || !hasJoined || !canEnterChat(connection.accountId, group.id))
    return { status: 'NOT_AUTHORIZED' };
  // Joining still works in this mode, so a client can get into the chat and then meet refusals.
  if (state.chatMode === 'refusing' && type !== 'JoinChat') return { status: 'REFUSED' };
  return handler(request, group, connection);
}

/** Handles a frame from the app. Throws a SyntaxError if the frame isn't JSON. */
export function answerFrame(text: string, connection: Connection): void {
  // Parsing comes before the mode is looked at, so malformed JSON throws even when the chat is
  // silent.
  const { type, message } = JSON.parse(text);
  if (state.chatMode === 'silent') return;
  // A missing message becomes an empty object, whose postId matches no group, so the answer is
  // NOT_AUTHORIZED instead of a crash.
  const response = respondTo(String(type), Object(message), connection);
  // In the mute mode the handler has already run: its changes and broadcasts remain, and only the
  // reply is held back.
  if (response && state.chatMode !== 'mute') connection.send({ type, message: response });
}
