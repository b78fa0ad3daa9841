import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { resetSignedInStores } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { onSessionRefused } from '@/services/request';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { MARCO, OLIVIA } from '../../../sandbox/seeds/personIds';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { SandboxSocket } from '../../../sandbox/testing/SandboxSocket';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { issueToken } from '../../../sandbox/tokens';
import { endSessions } from '../../../sandbox/world/endSessions';
import { PostStore } from '../PostStore';
import { ChatDraftStore } from './ChatDraftStore';
import { ChatStore } from './ChatStore';
import { ChatStoreHolder } from './ChatStoreHolder';

const GROUP = storyIds.joined;

const sandbox = useSandbox();
const control = (path: string, body = {}) =>
  fetch(`${window.location.origin}/_sandbox/api/${path}`, { method: 'POST', body: JSON.stringify(body) });

async function signIn() {
  await sandbox.signIn('member@mivelo.test');
  UserStore.set('user.id', MARCO);
  await PostStore.get(GROUP);
}

beforeEach(signIn);

afterEach(() => {
  vi.useRealTimers();
  resetSignedInStores();
});

const getTexts = () => ChatStore.messages.map(({ text }) => text);
const waitForMessages = () => vi.waitFor(() => expect(ChatStore.messages.length).toBeGreaterThan(0));

async function connectAs(accountId: number) {
  const socket = new SandboxSocket('/mv-notification/chat', issueToken(accountId));
  const send = async (type: string, message = {}) => {
    socket.send(JSON.stringify({ message: { postId: GROUP, ...message }, type }));
    await new Promise((done) => setTimeout(done));
  };
  await new Promise((done) => setTimeout(done));
  await send('JoinChat');
  return send;
}

function typeAndSend(text: string) {
  ChatStore.onWriting(text);
  return ChatStore.sendTyped();
}

it('receives messages, online status, pinned messages and read receipts', async () => {
  expect(await ChatStore.init()).toBe(true);
  const sendAsOwner = await connectAs(OLIVIA);
  await typeAndSend('Hello');
  await sendAsOwner('SetLastSeenMessage');
  await sendAsOwner('MessengerIsWriting');
  expect([ChatStore.isUserOnline(OLIVIA), ChatStore.writing?.name]).toEqual([true, 'Olivia']);
  await sendAsOwner('SendMessage', { content: 'Hi Marco' });
  expect([getTexts().slice(-2), ChatStore.writing, ChatStore.outgoing]).toEqual([
    ['Hello', 'Hi Marco'],
    undefined,
    [],
  ]);
  const hello = ChatStore.messages.at(-2);
  expect(hello && ChatStore.messageSeenBy(hello).map(({ id }) => id)).toEqual([OLIVIA]);
  expect(ChatStore.pinned?.text).toContain('https://');
  expect(await ChatStore.init()).toBe(true);
});

it('shows the whole history even if one message has no date', async () => {
  const lastMessage = sandbox.state.chatMessages.findLast(({ groupId }) => groupId === GROUP);
  Object.assign(lastMessage ?? {}, { sentDate: null });
  await ChatStore.init();
  await waitForMessages();
  expect(ChatStore.messages.map(({ sentAt }) => Number.isNaN(sentAt))).not.toContain(true);
});

it('marks messages as seen only while they are on screen', async () => {
  const getLastSeenId = () => sandbox.state.chatSeen[GROUP]?.[MARCO];
  await ChatStore.init();
  const sendAsOwner = await connectAs(OLIVIA);
  await sendAsOwner('SendMessage', { content: 'Hi Marco' });
  expect(getLastSeenId()).not.toBe(ChatStore.messages.at(-1)?.id);
  const leave = ChatStore.trackReading();
  await vi.waitFor(() => expect(getLastSeenId()).toBe(ChatStore.messages.at(-1)?.id));
  const lastSeenId = getLastSeenId();
  leave();
  await sendAsOwner('SendMessage', { content: 'Are you there?' });
  expect(getLastSeenId()).toBe(lastSeenId);
});

it.each([
  ['can’t be loaded', 'refusing'],
  ['is still loading', 'mute'],
] as const)('lets a member write while the history %s', async (_description, mode) => {
  await control('chat', { mode });
  const opening = ChatStore.init();
  await vi.waitFor(() => expect(ChatStore.isOpen).toBe(true));
  await control('chat', { mode: 'normal' });
  await typeAndSend('Hello');
  expect([getTexts(), ChatStore.outgoing]).toEqual([['Hello'], []]);

  await control('chat/drop');
  await opening;
  await ChatStore.reconnectIfDead();
  const storedMessages = sandbox.state.chatMessages.filter(({ groupId }) => groupId === GROUP);
  expect(getTexts()).toEqual(storedMessages.slice(-30).map(({ content }) => content));
});

it('loads all pages without duplicates while new messages arrive', async () => {
  await control('chat/fill', { groupId: GROUP, count: 100 });
  await ChatStore.init();
  await waitForMessages();
  const sendAsOwner = await connectAs(OLIVIA);
  for (let count = 0; count < 31; count += 1) await sendAsOwner('SendMessage', { content: `new ${count}` });
  while (ChatStore.hasOlder) expect(await ChatStore.getUnreadMessages()).toBe(true);
  const storedMessages = sandbox.state.chatMessages.filter(({ groupId }) => groupId === GROUP);
  expect(getTexts()).toEqual(storedMessages.map(({ content }) => content));
  expect(await ChatStore.getUnreadMessages()).toBe(false);
});

const outgoingTexts = () =>
  ChatStore.outgoing.map(({ text, isLost }) => (isLost ? `${text}: not sent` : text));
const countMessages = (text: string) =>
  sandbox.state.chatMessages.filter(({ content }) => content === text).length;

it('resends refused messages only on demand and in order, or returns them to the input', async () => {
  await ChatStore.init();
  await control('chat', { mode: 'refusing' });
  await Promise.all([typeAndSend('first'), typeAndSend('second'), typeAndSend('third')]);
  expect(outgoingTexts()).toEqual(['first: not sent', 'second: not sent', 'third: not sent']);
  ChatStore.onWriting('fourth');
  ChatStore.returnToInput();
  expect(ChatStore.message).toBe('third\nfourth');
  await control('chat', { mode: 'normal' });
  ChatStore.sendAgain();
  await vi.waitFor(() => expect(outgoingTexts()).toEqual([]));
  expect(getTexts().slice(-2)).toEqual(['first', 'second']);
});

it('detects whether a message has arrived if the response was lost', async () => {
  await ChatStore.init();
  await typeAndSend('Yes');
  await control('chat', { mode: 'mute' });
  void typeAndSend('Yes');
  void typeAndSend('Is it there?');
  await Promise.resolve();
  await control('chat', { mode: 'silent' });
  void typeAndSend('Nobody hears this');
  await Promise.resolve();
  expect(outgoingTexts()).toEqual(['Yes', 'Is it there?', 'Nobody hears this']);

  await control('chat', { mode: 'normal' });
  // Add so many messages that “Is it there?” is no longer on the latest page.
  const { sendMessage } = await import('../../../sandbox/chat/sendMessage');
  const group = sandbox.state.groups.find(({ id }) => id === GROUP);
  await control('chat', { mode: 'mute' });
  for (let count = 0; count < 40 && group; count += 1) sendMessage({ id: OLIVIA }, group, `since ${count}`);
  await control('chat', { mode: 'normal' });
  await control('chat/drop');
  await vi.waitFor(() => expect(outgoingTexts()).toEqual(['Nobody hears this: not sent']));
  expect(getTexts().filter((text) => text === 'Yes')).toHaveLength(2);
  ChatStore.sendAgain();
  await vi.waitFor(() => expect(outgoingTexts()).toEqual([]));
  expect(['Yes', 'Is it there?', 'Nobody hears this'].map(countMessages)).toEqual([2, 1, 1]);
});

it('detects whether a message has arrived that was sent before the history loaded', async () => {
  await control('chat', { mode: 'mute' });
  const opening = ChatStore.init();
  await vi.waitFor(() => expect(ChatStore.isOpen).toBe(true));
  void typeAndSend('Am I in?');
  await control('chat', { mode: 'silent' });
  void typeAndSend('Nobody hears this');
  await control('chat', { mode: 'normal' });
  await control('chat/drop');
  await opening;
  await ChatStore.reconnectIfDead();
  await vi.waitFor(() => expect(outgoingTexts()).toEqual(['Nobody hears this: not sent']));
  expect([getTexts().at(-1), countMessages('Am I in?')]).toEqual(['Am I in?', 1]);
});

it('doesn’t mark messages as undelivered before the history has loaded', async () => {
  await ChatStore.init();
  await control('chat', { mode: 'mute' });
  void typeAndSend('Is it there?');
  await Promise.resolve();
  await control('chat/drop');
  await vi.waitFor(() => expect(ChatStore.isOpen).toBe(true));
  await control('chat', { mode: 'normal' });
  await (await connectAs(OLIVIA))('SendMessage', { content: 'Hi Marco' });
  expect([getTexts().at(-1), outgoingTexts()]).toEqual(['Hi Marco', ['Is it there?']]);
  await control('chat/drop');
  await vi.waitFor(() => expect(getTexts().slice(-2)).toEqual(['Is it there?', 'Hi Marco']));
  expect(outgoingTexts()).toEqual([]);
});

it('detects whether a message is pinned when the response is lost', async () => {
  await sandbox.signIn('owner@mivelo.test');
  UserStore.set('user.id', OLIVIA);
  await PostStore.get(GROUP);
  await ChatStore.init();
  const { id } = ChatStore.messages[0] ?? { id: 0 };
  await control('chat', { mode: 'mute' });
  const pinning = ChatStore.pinMessage(id);
  await Promise.resolve();
  await control('chat', { mode: 'normal' });
  await control('chat/drop');
  expect([await pinning, ChatStore.pinned?.id]).toEqual([id, id]);

  await control('chat', { mode: 'refusing' });
  expect(isError(await ChatStore.unpinMessage(id))).toBe(true);
});

it('pins the first message of a new group after a reconnection', async () => {
  await sandbox.signIn('owner@mivelo.test');
  UserStore.set('user.id', OLIVIA);
  await PostStore.get(storyIds.vaultEmpty);
  await ChatStore.init();
  await control('chat', { mode: 'mute' });
  void ChatStoreHolder.sendFirstMessage(storyIds.vaultEmpty, 'Welcome!', () => true);
  await vi.waitFor(() => expect(countMessages('Welcome!')).toBe(1));
  expect(outgoingTexts()).toEqual(['Welcome!']);
  await control('chat', { mode: 'normal' });
  await control('chat/drop');
  await vi.waitFor(() => expect(ChatStore.pinned?.text).toBe('Welcome!'));
  expect([outgoingTexts(), countMessages('Welcome!')]).toEqual([[], 1]);
});

it('pins a message that was sent before the history loaded', async () => {
  await sandbox.signIn('owner@mivelo.test');
  UserStore.set('user.id', OLIVIA);
  await PostStore.get(storyIds.vaultEmpty);
  await control('chat', { mode: 'mute' });
  void ChatStore.init();
  await vi.waitFor(() => expect(ChatStore.isOpen).toBe(true));
  await control('chat', { mode: 'normal' });
  await ChatStore.sendMessage('Welcome!', { isPinned: true });
  await vi.waitFor(() => expect(ChatStore.pinned?.text).toBe('Welcome!'));
});

it('keeps unconfirmed messages when the user leaves the chat and returns', async () => {
  await ChatStore.init();
  await control('chat', { mode: 'silent' });
  void typeAndSend('Wait for me');
  await PostStore.get(storyIds.toPay);
  expect(outgoingTexts()).toEqual([]);
  await control('chat', { mode: 'normal' });
  await PostStore.get(GROUP);
  expect(outgoingTexts()).toEqual(['Wait for me']);
  await ChatStore.init();
  await vi.waitFor(() => expect(outgoingTexts()).toEqual(['Wait for me: not sent']));
});

it('doesn’t mistake an earlier message with the same text for the sent one', async () => {
  await ChatStore.init();
  await typeAndSend('Yes');
  await control('chat', { mode: 'silent' });
  void typeAndSend('Yes');
  await Promise.resolve();
  // Simulates a reload.
  ChatStore.reset();
  await control('chat', { mode: 'normal' });
  await ChatStore.init();
  await vi.waitFor(() => expect(outgoingTexts()).toEqual(['Yes: not sent']));
  await typeAndSend('Yes');
  expect(outgoingTexts()).toEqual(['Yes: not sent']);
});

it('keeps the loaded messages after a reconnection', async () => {
  await control('chat/fill', { groupId: GROUP, count: 100 });
  await ChatStore.init();
  await ChatStore.getUnreadMessages();
  const previousTexts = getTexts();
  await control('chat/drop');
  expect(ChatStore.status).toBe('CLOSE');
  await (await connectAs(OLIVIA))('SendMessage', { content: 'meanwhile' });
  await ChatStore.reconnectIfDead();
  expect(getTexts()).toEqual([...previousTexts, 'meanwhile']);
});

it('detects an expired session, which the socket doesn’t report', async () => {
  const signOut = vi.fn();
  const stop = onSessionRefused(signOut);
  await ChatStore.init();
  endSessions(MARCO, 0, Number.MAX_SAFE_INTEGER);
  await vi.waitFor(() => expect(signOut).toHaveBeenCalled());
  stop();
});

it.each([
  ['another user', OLIVIA],
  ['the same user on another device', MARCO],
])('doesn’t mistake a message of %s for the response', async (_who, id) => {
  await ChatStore.init();
  await control('chat', { mode: 'silent' });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const sending = typeAndSend('Are you there?');
  await Promise.resolve();
  sandbox.state.chatMode = 'normal';
  const { sendMessage } = await import('../../../sandbox/chat/sendMessage');
  const group = sandbox.state.groups.find(({ id }) => id === GROUP);
  if (group) sendMessage({ id }, group, 'Something else');
  await vi.advanceTimersByTimeAsync(30_000);
  await sending;
  await vi.waitFor(() => expect(outgoingTexts()).toEqual(['Are you there?: not sent']));
  expect(getTexts().at(-1)).toBe('Something else');
});

it.each(['unreachable', 'silent'] as const)(
  'reports a connection error while the chat is %s',
  async (mode) => {
    sandbox.state.chatMode = mode;
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const opening = ChatStore.init();
    expect(ChatStore.status).toBe('PENDING');
    await vi.advanceTimersByTimeAsync(30_000);
    expect([await opening, ChatStore.status]).toEqual([false, 'ERROR']);
    sandbox.state.chatMode = 'normal';
    expect(await ChatStore.init()).toBe(true);
  },
);

it('replaces a dead connection after the device has slept', async () => {
  await ChatStore.init();
  ChatStore.onWriting('half a word');
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  sandbox.state.chatMode = 'silent';
  void ChatStore.reconnectIfDead();
  await vi.advanceTimersByTimeAsync(5000);
  expect(ChatStore.status).toBe('AUTHORIZED');
  await vi.advanceTimersByTimeAsync(1000);
  expect([ChatStore.status, ChatStore.message]).toEqual(['PENDING', 'half a word']);
});

it('refuses users who aren’t members, and shows them no messages', async () => {
  await ChatStore.init();
  await PostStore.get(storyIds.toPay);
  expect([await ChatStore.init(), ChatStore.status, getTexts()]).toEqual([false, 'NOT_AUTHORIZED', []]);
});

it('keeps messages and drafts apart by group and user', async () => {
  await ChatStore.init();
  await waitForMessages();
  ChatStore.onWriting('for this group');
  const sending = typeAndSend('on its way');
  resetSignedInStores();
  await sending;
  expect([ChatStore.message, ChatStore.outgoing, getTexts(), ToastStore.opacity]).toEqual(['', [], [], 0]);
  await signIn();
  ChatDraftStore.keep(GROUP, 'half a word');
  await PostStore.get(storyIds.toPay);
  expect(ChatStore.message).toBe('');
  await PostStore.get(GROUP);
  expect(ChatStore.message).toBe('half a word');
  await sandbox.signIn('owner@mivelo.test');
  expect(ChatStore.message).toBe('');
});
