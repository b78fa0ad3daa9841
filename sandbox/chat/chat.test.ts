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
const control = (path: string, body = {}) =>
  fetch(`${window.location.origin}/_sandbox/api/${path}`, { method: 'POST', body: JSON.stringify(body) });
const settled = () => new Promise((done) => setTimeout(done));

async function open(accountId: number, postId = GROUP, sessionId?: number) {
  const socket = new SandboxSocket('/mv-notification/chat', issueToken(accountId, sessionId));
  const frames: Frame[] = [];
  let closed: number | undefined;
  socket.onmessage = (event) => frames.push(JSON.parse(Reflect.get(event, 'data')));
  socket.onclose = (event) => {
    closed = Reflect.get(event, 'code');
  };
  await settled();
  const send = async (type: string, message = {}) => {
    socket.send(JSON.stringify({ message: { postId, ...message }, type }));
    await settled();
  };
  if (socket.readyState === SandboxSocket.OPEN) await send('JoinChat');
  const last = (type: string) => frames.findLast((one) => one.type === type)?.message;
  return { socket, send, last, closedWith: () => closed };
}

it('rejects all requests of users outside the group', async () => {
  const stranger = await open(VISITOR);
  expect(stranger.last('JoinChat')).toEqual({ status: 'NOT_AUTHORIZED' });
  await stranger.send('SendMessage', { content: 'Let me in' });
  await stranger.send('GetUnreadMessages', { page: 0 });
  expect(stranger.last('GetUnreadMessages')).toEqual({ status: 'NOT_AUTHORIZED' });
  expect(sandbox.state.chatMessages.some(({ senderId }) => senderId === VISITOR)).toBe(false);
  expect((await open(MARCO)).last('JoinChat')).toEqual({ status: 'AUTHORIZED' });
  expect((await open(MARCO, storyIds.toPay)).last('JoinChat')).toEqual({ status: 'NOT_AUTHORIZED' });
});

it('sends messages to everyone in the same chat, and to no other chat', async () => {
  const [owner, member, otherDevice] = [
    await open(OLIVIA),
    await open(MARCO),
    await open(OLIVIA, storyIds.private),
  ];
  await member.send('SendMessage', { content: 'Ciao' });
  const said = { status: 'MESSAGE_SENT', content: 'Ciao', sender: MARCO };
  expect([owner.last('SendMessage'), member.last('SendMessage')]).toMatchObject([said, said]);
  expect(otherDevice.last('SendMessage')).toBeUndefined();
  await owner.send('SetLastSeenMessage');
  expect(member.last('SetLastSeenMessage')).toMatchObject({ userId: OLIVIA });

  member.socket.close();
  await settled();
  expect(owner.last('UserDisconnected')).toEqual({ userId: MARCO });
});

it('pages through old messages, newest first, and lets only the owner pin one', async () => {
  const [owner, member] = [await open(OLIVIA), await open(MARCO)];
  await control('chat/fill', { groupId: GROUP, count: 70 });
  const all = sandbox.state.chatMessages.filter(({ groupId }) => groupId === GROUP).map(({ id }) => id);
  const read: number[] = [];
  for (let page = 0, lastPage = 0; page <= lastPage; page += 1) {
    await member.send('GetUnreadMessages', { page });
    const answer = member.last('GetUnreadMessages') as { lastPage: number; unreadMessages: { id: number }[] };
    lastPage = answer.lastPage;
    read.push(...answer.unreadMessages.map(({ id }) => id));
  }
  expect(read).toEqual(all.reverse());

  await member.send('PinMessage', { messageId: read[0], pinned: true });
  expect(member.last('PinMessage')).toEqual({ status: 'NOT_AUTHORIZED' });
  await owner.send('PinMessage', { messageId: read[0], pinned: true });
  await member.send('GetPinnedMessage');
  expect(member.last('GetPinnedMessage')).toMatchObject({ message: { id: read[0] } });
});

it('simulates refused requests, missing responses, dropped connections and an unreachable chat', async () => {
  const member = await open(MARCO);
  const become = (mode: string) => control('chat', { mode });
  await become('refusing');
  await member.send('SendMessage', { content: 'Ciao' });
  expect(member.last('SendMessage')).toEqual({ status: 'REFUSED' });
  await become('silent');
  await member.send('GetPinnedMessage');
  expect(member.last('GetPinnedMessage')).toBeUndefined();
  await control('chat/drop');
  expect(member.closedWith()).toBe(1006);
  await become('unreachable');
  expect((await open(MARCO)).closedWith()).toBe(1006);
});

it('closes only the connections of the session that ended', async () => {
  const [phone, browser] = [await open(MARCO, GROUP, 1), await open(MARCO, GROUP, 2)];
  endSessions(MARCO, 1);
  expect([phone.closedWith(), browser.closedWith()]).toEqual([1006, undefined]);
});
