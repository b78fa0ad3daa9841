import type { Account } from '../seeds/accounts.ts';
import type { ChatMessage } from '../seeds/chat.ts';
import type { Group } from '../seeds/groups.ts';
import { state } from '../state.ts';
import { newId } from '../world/newId.ts';
import { broadcast } from './rooms.ts';

/** In characters. */
export const MAX_MESSAGE_LENGTH = 1024;

/** Adds a message to a group's chat and sends it to everyone who has the chat open. */
export function sendMessage({ id: sender }: Pick<Account, 'id'>, group: Group, content: string): ChatMessage {
  const sentDate = new Date().toISOString();
  const message = { id: newId(), groupId: group.id, senderId: sender, content, sentDate };
  state.chatMessages.push(message);
  broadcast(group.id, {
    type: 'SendMessage',
    message: { status: 'MESSAGE_SENT', messageId: message.id, content, sender, sentDate },
  });
  return message;
}
