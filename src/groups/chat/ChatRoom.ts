import { runInAction } from 'mobx';
import { whenReleased } from '@/device/tabLock';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { AppError, type ErrorValue, isError, serverMessage } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import { UserStore } from '@/stores/UserStore';
import { PostStore } from '../PostStore';
import { ChatConnection } from './ChatConnection';
import { type ChatFrame, ChatStatus, type FrameMessage, type FrameType, type Id } from './ChatFrame';
import { ChatOutbox, type Outgoing } from './ChatOutbox';
import { ChatPeople } from './ChatPeople';
import { isNotIn, type Message, oldestFirst, toMessage } from './Message';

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
    /** The latest messages are still to come. What is said meanwhile follows them. */
    isBehind!: boolean;

    #connection: ChatConnection | undefined;
    #opening: Promise<boolean> = Promise.resolve(false);
    /** How many screens show the messages. The group's page may be connected without. */
    #readers = 0;
    /** Said while the latest messages are still to come. */
    #since: Message[] = [];
    /** This connection has brought the latest messages: what isn't among them hasn't arrived. */
    #hasLatest = false;

    override factory() {
      this.status = ChatStatus.CLOSE;
      this.messages = [];
      this.isOlderAdded = false;
      this.pinned = undefined;
      this.paging = { current: 0, max: 0 };
      this.isBehind = false;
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
      this.#hasLatest = false;
      const connection = new ChatConnection({
        groupId: PostStore.id,
        userId: UserStore.user.id ?? undefined,
        onFrame: this.onMessage,
        onEnd: this.onClose,
      });
      this.#connection = connection;
      const entry = await connection.open();
      if (connection !== this.#connection) return false;
      if (isError(entry)) this.fail(entry);
      else await this.join(connection);
      return connection === this.#connection && this.isOpen;
    }

    /** Whoever is let in may write, also where the service is slow to give out what was said, or doesn't. */
    private async join(connection: ChatConnection) {
      this.status = ChatStatus.AUTHORIZED;
      this.isBehind = true;
      const asking = connection.ask('GetUnreadMessages', { lastReceivedMessageId: 0, page: 0 });
      for (const type of ['GetMessengers', 'GetPinnedMessage'] as const) connection.tell(type);
      this.tellSeen();
      const latest = await asking;
      if (connection !== this.#connection) return;
      runInAction(() => {
        if (!isError(latest)) this.takeLatest(latest);
        this.endWait();
      });
      if (!isError(latest)) void this.findOut(ChatOutbox.unanswered(PostStore.id));
    }

    private endWait() {
      this.isBehind = false;
      this.#since = [];
    }

    /** What is said counts as seen from now on, until the answer is called. */
    read(): () => void {
      this.#readers += 1;
      this.tellSeen();
      return () => {
        this.#readers -= 1;
      };
    }

    private tellSeen() {
      const isSeen = this.#readers > 0 && document.visibilityState === 'visible';
      if (isSeen) this.#connection?.tell('SetLastSeenMessage');
    }

    private fail(reason: ErrorValue) {
      this.close();
      const isRefused = serverMessage(reason) === 'NOT_AUTHORIZED';
      this.status = isRefused ? ChatStatus.NOT_AUTHORIZED : ChatStatus.ERROR;
    }

    /** What was said before a connection broke, or in a tab that is closed, has arrived if the history has it. */
    async findOut(said: readonly Outgoing[]) {
      const connection = this.#connection;
      if (!this.isOpen || !this.#hasLatest || !said.length) return;
      const { id } = PostStore;
      const doubtful = said.map(({ key }) => key);
      // What another tab is sending just now is for that tab to judge.
      await Promise.all(doubtful.map(whenReleased));
      const open = () => ChatOutbox.unanswered(id).filter(({ key }) => doubtful.includes(key));
      // Whatever has come by then is here once this is answered.
      if (open().length) await connection?.ask('GetMessengers');
      const isKnown = (last: Id | undefined) => this.messages.some((one) => one.id === last);
      while (connection === this.#connection) {
        if (!this.hasOlder || open().every(({ after }) => isKnown(after)))
          return ChatOutbox.markLost(id, open());
        // Nobody knows, then.
        if (isError(await this.getUnreadMessages())) return;
      }
    }

    /** Somebody comes back to the chat, or the network does: what died meanwhile is opened anew. */
    async wake() {
      if (this.isOpen) {
        this.tellSeen();
        await this.#connection?.ask('GetMessengers', {}, WAKE_PATIENCE_MS);
      }
      if (this.status === ChatStatus.CLOSE || this.status === ChatStatus.ERROR) await this.init();
    }

    close() {
      const connection = this.#connection;
      this.#connection = undefined;
      connection?.close();
      this.endWait();
      if (this.status !== ChatStatus.NOT_AUTHORIZED) this.status = ChatStatus.CLOSE;
    }

    /** The connection broke off. Whoever has just said something hears whether it has arrived. */
    private onClose() {
      this.#connection = undefined;
      this.endWait();
      const hasBeenOpen = this.isOpen;
      this.status = hasBeenOpen ? ChatStatus.CLOSE : ChatStatus.ERROR;
      // A socket doesn't say that the session is over. A request does, and whoever is signed out comes to the log-in.
      void umsClient.get('getUserInfo');
      if (hasBeenOpen && ChatOutbox.unanswered(PostStore.id).length) void this.init();
    }

    private onMessage({ type, message }: ChatFrame) {
      switch (type) {
        case 'SendMessage':
          this.add(toMessage({ ...message, message: undefined, id: message.messageId }));
          this.tellSeen();
          break;
        case 'GetMessengers':
          ChatPeople.take(message.messengers);
          break;
        case 'SetLastSeenMessage':
          ChatPeople.update(message.userId, { lastSeenMessageId: message.lastSeenMessageId });
          break;
        case 'UserDisconnected':
          ChatPeople.update(message.userId, { status: 'OFFLINE', lastLogin: new Date().toJSON() });
          break;
        case 'MessengerIsWriting':
          ChatPeople.setWriting(message.userId);
          break;
        case 'PinMessage':
          // A chat where nothing is pinned any more may refuse to say what is.
          if (message.status === 'UNPINNED') this.pinned = undefined;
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
      if (this.isBehind) this.#since.push(message);
      this.show([...this.messages, message]);
      if (ChatPeople.writing?.id === message.sender) ChatPeople.stopWriting();
    }

    private show(messages: readonly Message[]) {
      this.messages = messages;
      if (!this.#hasLatest) return;
      const toPin = ChatOutbox.recognise(PostStore.id, messages, !this.hasOlder);
      for (const id of toPin) void this.pinMessage(id);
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

    /** A page may hold what came since the one before it: false when it brings nothing else. */
    private takePage({ unreadMessages, lastPage }: FrameMessage): boolean {
      const older = oldestFirst(unreadMessages).filter(isNotIn(this.messages));
      this.paging = { current: this.paging.current + 1, max: lastPage };
      this.isOlderAdded = true;
      this.show([...older, ...this.messages]);
      return older.length > 0;
    }

    /** Whoever was reading when the connection broke reads on, unless more has come since than a page holds. */
    private takeLatest({ unreadMessages, lastPage }: FrameMessage) {
      const latest = oldestFirst(unreadMessages);
      const start = this.messages.findIndex(({ id }) => id === latest[0]?.id);
      const before = this.messages.slice(0, Math.max(start, 0));
      this.paging = { current: start < 0 ? 1 : this.paging.current, max: lastPage };
      this.isOlderAdded = false;
      this.#hasLatest = true;
      this.show([...before, ...latest, ...this.#since.filter(isNotIn(latest))]);
    }

    /** Without a connection there is no answer. */
    async request(type: FrameType, fields?: object): Promise<FrameMessage | ErrorValue> {
      return (await this.#connection?.ask(type, fields)) ?? AppError.create();
    }

    /** Nothing waits for an answer. */
    tell(type: FrameType, fields?: object) {
      this.#connection?.tell(type, fields);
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
      return confirmChange(this.request('PinMessage', { messageId, pinned }), async () => {
        await this.init();
        const answer = await this.request('GetPinnedMessage');
        return isError(answer) ? answer : (answer.message?.id === messageId) === pinned;
      });
    }
  },
);
