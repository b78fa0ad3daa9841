/*
 * Controls the simulated chat: its mode, its open connections and the length of a group's history.
 * The mode is kept in `state.chatMode`, where `broadcast` reads it for each frame.
 */
import { Hono } from 'hono';
import { dropConnections } from '../chat/rooms.ts';
import { type Env, emptyResponse, fieldsOf } from '../http.ts';
import { refuse } from '../refuse.ts';
import type { ChatMode } from '../seeds/chat.ts';
import { livelyChat } from '../seeds/chatTexts.ts';
import { state } from '../state.ts';
import { findGroup } from '../world/find.ts';
import { newId } from '../world/newId.ts';
import { membersOf } from '../world/standing.ts';

const modes: ChatMode[] = ['normal', 'refusing', 'silent', 'mute', 'unreachable'];

export const chatControl = new Hono<Env>()
  .get('/chat', (c) => c.json({ mode: state.chatMode, modes }))
  .post('/chat', async (c) => {
    const { mode } = fieldsOf<{ mode: ChatMode }>(await c.req.json());
    if (!mode || !modes.includes(mode)) refuse(400, `The mode is one of ${modes.join(', ')}`);
    // Connections that are already open stay open; `/chat/drop` closes them.
    state.chatMode = mode;
    return emptyResponse(c);
  })

  .post('/chat/drop', (c) => {
    dropConnections();
    return emptyResponse(c);
  })

  /** Adds `count` messages before the existing ones of a group. */
  .post('/chat/fill', async (c) => {
    const { groupId, count = 5000 } = fieldsOf<{ groupId: number; count: number }>(await c.req.json());
    const group = findGroup(groupId);
    // The owner comes first, so the list is never empty, even for a group without members.
    const people = [group.ownerId, ...membersOf(group).map(({ accountId }) => accountId)];
    const texts = livelyChat.map(([, , , text]) => text);
    const oldestDate = state.chatMessages.find((one) => one.groupId === group.id)?.sentDate;
    // Takes the group's first message as its oldest, which relies on the messages being in order
    // of date.
    const end = oldestDate ? Date.parse(oldestDate) : Date.now();
    // Messages are 11 minutes apart and end 11 minutes before `end`. With a count of 3, they lie
    // 33, 22 and 11 minutes before it.
    const olderMessages = Array.from({ length: count }, (_, index) => ({
      id: newId(),
      groupId: group.id,
      senderId: people[(index * 7) % people.length] ?? null,
      content: `${index + 1}. ${texts[index % texts.length]}`,
      sentDate: new Date(end - (count - index) * 11 * 60 * 1000).toISOString(),
    }));
    // Putting them in front keeps the order that the next fill relies on.
    state.chatMessages = [...olderMessages, ...state.chatMessages];
    return emptyResponse(c);
  });
