/*
 * Tests the chat through its frames: each test opens sockets with issued tokens, sends requests
 * and looks at the latest frame of a type. openChat joins a chat on connecting, and postControl
 * reaches the sandbox's own controls, for example to fill a chat or change its mode. Between
 * sending and checking, waitForFrames gives pending deliveries time to finish.
 */
import { expect, it } from 'vitest';
import { MARCO, OLIVIA } from '../seeds/personIds.ts';
import { storyIds } from '../seeds/storyIds.ts';
import { SandboxSocket } from '../testing/SandboxSocket.ts';
import { useSandbox } from '../testing/useSandbox.ts';
import { issueToken } from '../tokens.ts';
import { endSessions } from '../world/endSessions.ts';
import type { Frame } from './rooms.ts';

const VISITOR = 200_103;
const GROUP = storyIds.joined;

const sandbox = useSandbox();
const postControl = (path: string, body = {}) =>
  fetch(`${window.location.origin}/_sandbox/api/${path}`, { method: 'POST', body: JSON.stringify(body) });
/**
 * The tests rely on frames arriving within one timer turn; a slower delivery would make the checks
 * run too early.
 */
const waitForFrames = () => new Promise((resolve) => setTimeout(resolve));

/**
 * Opens a socket and joins the chat at once, unless the connection was refused. closedWith is a
 * function because the close code may arrive long after openChat has returned.
 */
async function openChat(accountId: number, postId = GROUP, sessionId?: number) {
  const socket = new SandboxSocket('/mv-notification/chat', issueToken(accountId, sessionId));
  const frames: Frame[] = [];
  let closeCode: number | undefined;
  socket.onmessage = (event) => frames.push(JSON.parse(Reflect.get(event, 'data')));
  socket.onclose = (event) => {
    closeCode = Reflect.get(event, 'code');
  };
  await waitForFrames();
  const send = async (type: string, message = {}) => {
    // The default postId is spread over, so a request could address another group by bringing its
    // own.
    socket.send(JSON.stringify({ message: { postId, ...message }, type }));
    await waitForFrames();
  };
  if (socket.readyState === SandboxSocket.OPEN) await send('JoinChat');
  // Gives undefined when no frame of the type has come, which the tests use to prove silence.
  const last = (type: string) => frames.findLast((one) => one.type === type)?.message;
  return { socket, send, last, closedWith: () => closeCode };
}

it('rejects all requests of users outside the group', async () => {
  const stranger = await openChat(VISITOR);
  expect(stranger.last('JoinChat')).toEqual({ status: 'NOT_AUTHORIZED' });
  await stranger.send('SendMessage', { content: 'Let me in' });
  await stranger.send('GetUnreadMessages', { page: 0 });
  expect(stranger.last('GetUnreadMessages')).toEqual({ status: 'NOT_AUTHORIZED' });
  // The answers alone don't prove that nothing was stored, so the state is checked too.
  expect(sandbox.state.chatMessages.some(({ senderId }) => senderId === VISITOR)).toBe(false);
  expect((await openChat(MARCO)).last('JoinChat')).toEqual({ status: 'AUTHORIZED' });
  // Being accepted isn't enough: a person whose share is still to be paid is kept out of the chat.
  expect((await openChat(MARCO, storyIds.toPay)).last('JoinChat')).toEqual({ status: 'NOT_AUTHORIZED' });
});

it('sends messages to everyone in the same chat, and to no other chat', async () => {
  // The third socket belongs to the owner's account but to another group, which shows that
  // messages go by chat and not by account.
  const [owner, member, otherDevice] = [
    await openChat(OLIVIA),
    await openChat(MARCO),
    await openChat(OLIVIA, storyIds.private),
  ];
  await member.send('SendMessage', { content: 'Ciao' });
  const sentMessage = { status: 'MESSAGE_SENT', content: 'Ciao', sender: MARCO };
  expect([owner.last('SendMessage'), member.last('SendMessage')]).toMatchObject([sentMessage, sentMessage]);
  expect(otherDevice.last('SendMessage')).toBeUndefined();
  await owner.send('SetLastSeenMessage');
  expect(member.last('SetLastSeenMessage')).toMatchObject({ userId: OLIVIA });

  member.socket.close();
  await waitForFrames();
  expect(owner.last('UserDisconnected')).toEqual({ userId: MARCO });
});

it('pages through old messages, newest first, and lets only the owner pin one', async () => {
  const [owner, member] = [await openChat(OLIVIA), await openChat(MARCO)];
  // At 30 to a page, 70 messages need at least three pages, so the loop below crosses a page
  // boundary twice or more.
  await postControl('chat/fill', { groupId: GROUP, count: 70 });
  const messageIds = sandbox.state.chatMessages
    .filter(({ groupId }) => groupId === GROUP)
    .map(({ id }) => id);
  const readIds: number[] = [];
  // Starting lastPage at 0 lets the first request through; each answer then sets the real end.
  for (let page = 0, lastPage = 0; page <= lastPage; page += 1) {
    await member.send('GetUnreadMessages', { page });
    const response = member.last('GetUnreadMessages') as {
      lastPage: number;
      unreadMessages: { id: number }[];
    };
    lastPage = response.lastPage;
    readIds.push(...response.unreadMessages.map(({ id }) => id));
  }
  // The ids were collected oldest first. Comparing the whole list also proves that no page repeats
  // or skips a message.
  expect(readIds).toEqual(messageIds.reverse());

  // The member has joined and the message exists, so only the missing ownership can cause this
  // refusal.
  await member.send('PinMessage', { messageId: readIds[0], pinned: true });
  expect(member.last('PinMessage')).toEqual({ status: 'NOT_AUTHORIZED' });
  await owner.send('PinMessage', { messageId: readIds[0], pinned: true });
  await member.send('GetPinnedMessage');
  expect(member.last('GetPinnedMessage')).toMatchObject({ message: { id: readIds[0] } });
});

it('simulates refused requests, missing responses, dropped connections and an unreachable chat', async () => {
  // The chat is joined before a mode is set, so the first modes meet a connection that is already
  // open.
  const member = await openChat(MARCO);
  const setChatMode = (mode: string) => postControl('chat', { mode });
  await setChatMode('refusing');
  await member.send('SendMessage', { content: 'Ciao' });
  expect(member.last('SendMessage')).toEqual({ status: 'REFUSED' });
  await setChatMode('silent');
  await member.send('GetPinnedMessage');
  expect(member.last('GetPinnedMessage')).toBeUndefined();
  await postControl('chat/drop');
  expect(member.closedWith()).toBe(1006);
  await setChatMode('unreachable');
  // The refused upgrade leaves the socket unopened, so openChat sends no JoinChat here and only
  // the close code can be checked.
  expect((await openChat(MARCO)).closedWith()).toBe(1006);
});

it('closes only the connections of the session that ended', async () => {
  // Both sockets share account and group and differ in the session id alone.
  const [phone, browser] = [await openChat(MARCO, GROUP, 1), await openChat(MARCO, GROUP, 2)];
  // No wait follows, so the close has to reach the client before endSessions returns.
  endSessions(MARCO, 1);
  expect([phone.closedWith(), browser.closedWith()]).toEqual([1006, undefined]);
});
