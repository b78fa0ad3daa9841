import { BaseStore, createStore } from '@/lib/BaseStore';
import { AppError, type ErrorValue, failureKind, isError, serverMessage } from '@/services/AppError';
import { settle } from '@/services/settle';
import { UserStore } from '@/stores/UserStore';
import { PostStore } from '../PostStore';
import { ChatConnection } from './ChatConnection';
import { ChatDraftStore } from './ChatDraftStore';
import { type ChatFrame, ChatStatus, type FrameMessage, type FrameType, type Id } from './ChatFrame';
import { ChatOutbox, type Outgoing } from './ChatOutbox';
import { ChatPeople } from './ChatPeople';
import { type Message, toMessage } from './Message';

/** How often others hear that the user is writing. */
const WRITING_PAUSE_MS = 2000;
/** For a connection that may have died while the phone slept. */
const WAKE_PATIENCE_MS = 6000;

/** What is said in the chat of the open group. One connection at a time. */
export const ChatRoom = createStore(
  class ChatRoom extends BaseStore {
    static override readonly byReference = ['messages', 'pinned'];

    status!: ChatStatus;
    /** Oldest first. */
    messages!: readonly Message[];
    /** Whether the last change put older messages before the others. */
    isOlderAdded!: boolean;
    pinned!: Message | undefined;
    /** The next page of older messages to ask for, and the last there is. */
    paging!: { current: number; max: number };

    #connection: ChatConnection | undefined;
    #opening: Promise<boolean> = Promise.resolve(false);
    #saidWriting = 0;

    override factory() {
      this.status = ChatStatus.CLOSE;
      this.messages = [];
      this.isOlderAdded = false;
      this.pinned = undefined;
      this.paging = { current: 0, max: 0 };
    }

    override reset() {
      this.close();
      super.reset();
    }

    /** Whether the user belongs to the open group. */
    get isAuthorized(): boolean {
      return PostStore.isUserOwned || PostStore.isUserJoinedOrSuspended;
    }

    get isOpen(): boolean {
      return this.status === ChatStatus.AUTHORIZED;
    }

    /** The messages, with the beginning of each day before those of that day. */
    get _rows(): (number | Message)[] {
      return this.messages.flatMap((message, index) =>
        message.day === this.messages[index - 1]?.day ? message : [message.day, message],
      );
    }

    /** Whether there are messages before those that are here. */
    get hasOlder(): boolean {
      const { current, max } = this.paging;
      return current > 0 && current <= max;
    }

    /** What is typed into the open group's chat. */
    get message(): string {
      return ChatDraftStore.of(PostStore.id) ?? '';
    }

    /** What the user has said and the chat doesn't show yet. */
    get outgoing(): readonly Outgoing[] {
      return ChatOutbox.of(PostStore.id);
    }

    /** Connects, unless it is done already. True once the service has let the user in. */
    init(): Promise<boolean> {
      if (this.#connection && this.#connection.groupId !== PostStore.id) this.reset();
      if (!this.#connection) this.#opening = this.open();
      return this.#opening;
    }

    private async open(): Promise<boolean> {
      if (!this.isAuthorized) {
        this.status = ChatStatus.NOT_AUTHORIZED;
        return false;
      }
      this.status = ChatStatus.PENDING;
      const connection = new ChatConnection({
        groupId: PostStore.id,
        userId: UserStore.user.id ?? undefined,
        onFrame: this.onMessage,
        onEnd: this.onClose,
      });
      this.#connection = connection;
      const entry = await connection.open();
      const latest = isError(entry) ? entry : await this.askForLatest(connection);
      if (connection !== this.#connection) return false;
      if (isError(latest)) this.fail(latest);
      else this.join(latest);
      return this.isOpen;
    }

    private askForLatest(connection: ChatConnection): Promise<FrameMessage | ErrorValue> {
      const latest = connection.ask('GetUnreadMessages', { lastReceivedMessageId: 0, page: 0 });
      for (const type of ['GetMessengers', 'GetPinnedMessage', 'SetLastSeenMessage'] as const)
        connection.tell(type);
      return latest;
    }

    private join(latest: FrameMessage) {
      const doubtful = this.outgoing.filter(({ isLost }) => !isLost);
      this.takeLatest(latest);
      this.status = ChatStatus.AUTHORIZED;
      void this.findOut(doubtful);
    }

    /** A chat that can't say what was said is no chat without messages. */
    private fail(reason: ErrorValue) {
      this.close();
      const isRefused = serverMessage(reason) === 'NOT_AUTHORIZED';
      this.status = isRefused ? ChatStatus.NOT_AUTHORIZED : ChatStatus.ERROR;
    }

    /** What was said before the connection broke has arrived if the history has it. */
    private async findOut(doubtful: readonly Outgoing[]) {
      const connection = this.#connection;
      const open = () => this.outgoing.filter((one) => doubtful.some(({ key }) => key === one.key));
      const mayBeOlder = () => open().some(({ since }) => since < (this.messages[0]?.sentAt ?? 0));
      while (this.hasOlder && mayBeOlder()) {
        const answer = await this.getUnreadMessages();
        if (connection !== this.#connection) return;
        if (isError(answer)) return this.fail(answer);
      }
      ChatOutbox.markLost(PostStore.id, open());
    }

    /** Somebody comes back to the chat, or the network does: what died meanwhile is opened anew. */
    async wake() {
      if (this.isOpen) {
        this.#connection?.tell('SetLastSeenMessage');
        await this.#connection?.ask('GetMessengers', {}, WAKE_PATIENCE_MS);
      }
      if (this.status === ChatStatus.CLOSE || this.status === ChatStatus.ERROR) await this.init();
    }

    close() {
      const connection = this.#connection;
      this.#connection = undefined;
      connection?.close();
      if (this.status !== ChatStatus.NOT_AUTHORIZED) this.status = ChatStatus.CLOSE;
    }

    /** The connection broke off. Whoever has just said something hears whether it has arrived. */
    private onClose() {
      this.#connection = undefined;
      const hasBeenOpen = this.isOpen;
      this.status = hasBeenOpen ? ChatStatus.CLOSE : ChatStatus.ERROR;
      if (hasBeenOpen && this.outgoing.some(({ isLost }) => !isLost)) void this.init();
    }

    private onMessage({ type, message }: ChatFrame) {
      switch (type) {
        case 'SendMessage':
          // The latest messages are on their way, and this one with them.
          if (!this.isOpen) break;
          this.add(toMessage({ ...message, message: undefined, id: message.messageId }));
          if (document.visibilityState === 'visible') this.#connection?.tell('SetLastSeenMessage');
          break;
        case 'GetMessengers':
          ChatPeople.take(message.messengers);
          break;
        case 'SetLastSeenMessage':
          ChatPeople.update(message.userId, { lastSeenMessageId: message.lastSeenMessageId });
          break;
        case 'UserDisconnected':
          ChatPeople.update(message.userId, { status: 'OFFLINE' });
          break;
        case 'MessengerIsWriting':
          ChatPeople.setWriting(message.userId);
          break;
        case 'PinMessage':
          this.#connection?.tell('GetPinnedMessage');
          break;
        case 'GetPinnedMessage':
          this.pinned = message.message ? toMessage(message.message) : undefined;
          break;
      }
    }

    private add(message: Message) {
      if (this.messages.some(({ id }) => id === message.id)) return;
      this.isOlderAdded = false;
      this.messages = [...this.messages, message];
      ChatOutbox.recognise(PostStore.id, message);
      if (ChatPeople.writing?.id === message.sender) ChatPeople.stopWriting();
    }

    /** Brings the next page of older messages: false when there is none. */
    async getUnreadMessages(): Promise<boolean | ErrorValue> {
      const { current, max } = this.paging;
      const connection = this.#connection;
      if (current > max || !connection) return false;
      const answer = await connection.ask('GetUnreadMessages', { lastReceivedMessageId: 0, page: current });
      if (isError(answer)) return answer;
      if (connection !== this.#connection || current !== this.paging.current) return false;
      return this.takePage(answer) || this.getUnreadMessages();
    }

    /** The messages of a page that aren't here yet, oldest first. */
    private newsOf({ unreadMessages }: FrameMessage): Message[] {
      const known = new Set(this.messages.map(({ id }) => id));
      const news = Object.values(unreadMessages ?? [])
        .map(toMessage)
        .filter(({ id }) => !known.has(id))
        .reverse();
      for (const message of news) ChatOutbox.recognise(PostStore.id, message);
      return news;
    }

    /** A page may hold what came since the one before it: false when it brings nothing else. */
    private takePage(answer: FrameMessage): boolean {
      const older = this.newsOf(answer);
      this.paging = { current: this.paging.current + 1, max: answer.lastPage };
      this.isOlderAdded = true;
      this.messages = [...older, ...this.messages];
      return older.length > 0;
    }

    /** Whoever was reading when the connection broke reads on, unless more has come since than a page holds. */
    private takeLatest(answer: FrameMessage) {
      const news = this.newsOf(answer);
      const isGap = news.length === Object.values(answer.unreadMessages ?? []).length;
      this.paging = { current: isGap ? 1 : this.paging.current, max: answer.lastPage };
      this.isOlderAdded = false;
      this.messages = isGap ? news : [...this.messages, ...news];
    }

    /** Gives the id of the new message, or why nobody knows of it. It stays among the outgoing ones until it is there. */
    async sendMessage(text: string): Promise<Id | ErrorValue> {
      const { id } = PostStore;
      const outgoing = ChatOutbox.put(id, text, this.messages.at(-1)?.sentAt ?? 0);
      const answer = await (this.#connection?.ask('SendMessage', { content: text }) ?? AppError.create());
      if (!isError(answer)) ChatOutbox.remove(id, outgoing);
      else if (failureKind(answer) === 'refused') ChatOutbox.markLost(id, [outgoing]);
      return isError(answer) ? answer : answer.messageId;
    }

    sendTyped() {
      const { message } = this;
      ChatDraftStore.keep(PostStore.id, '');
      return this.sendMessage(message);
    }

    /** Says once more what hasn't arrived, in its order. */
    sendAgain() {
      for (const lost of this.outgoing.filter(({ isLost }) => isLost)) {
        ChatOutbox.remove(PostStore.id, lost);
        void this.sendMessage(lost.text);
      }
    }

    /** Gives back the last message that hasn't arrived, before what was typed since. */
    takeBack() {
      const lost = this.outgoing.findLast(({ isLost }) => isLost);
      if (!lost) return;
      ChatOutbox.remove(PostStore.id, lost);
      ChatDraftStore.keep(PostStore.id, [lost.text, this.message].filter(Boolean).join('\n'));
    }

    /** Keeps what is being typed, and lets the others know. */
    onWriting(text: string) {
      ChatDraftStore.keep(PostStore.id, text);
      if (Date.now() - this.#saidWriting < WRITING_PAUSE_MS) return;
      this.#saidWriting = Date.now();
      this.#connection?.tell('MessengerIsWriting', { userId: UserStore.user.id });
    }

    /** Gives the id back, or why the message isn't pinned. */
    async pinMessage(messageId: Id): Promise<Id | ErrorValue> {
      const answer = await this.askToPin(messageId, true);
      return isError(answer) ? answer : messageId;
    }

    async unpinMessage(messageId: Id): Promise<true | ErrorValue> {
      const answer = await this.askToPin(messageId, false);
      return isError(answer) ? answer : true;
    }

    /** Without an answer, the chat is asked which message is pinned now. */
    private askToPin(messageId: Id, pinned: boolean): Promise<FrameMessage | ErrorValue | undefined> {
      const ask = async (type: FrameType, fields?: object) =>
        (await this.#connection?.ask(type, fields)) ?? AppError.create();
      return settle(ask('PinMessage', { messageId, pinned }), async () => {
        const answer = (await this.init()) && (await ask('GetPinnedMessage'));
        return answer && !isError(answer) && (answer.message?.id === messageId) === pinned;
      });
    }
  },
);
