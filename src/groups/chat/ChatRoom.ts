import { BaseStore, createStore } from '@/lib/BaseStore';
import { AppError, type ErrorValue, isError, serverMessage } from '@/services/AppError';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { PostStore } from '../PostStore';
import { ChatConnection } from './ChatConnection';
import { ChatDraftStore } from './ChatDraftStore';
import { type ChatFrame, ChatStatus, type FrameMessage, type Id } from './ChatFrame';
import { ChatPeople } from './ChatPeople';
import { type Message, toMessage } from './Message';

/** How often others hear that the user is writing. */
const WRITING_PAUSE_MS = 2000;
/** For a connection that may have died while the phone slept. */
const WAKE_PATIENCE_MS = 6000;

/** What somebody has said whose message is still on its way. */
interface Sending {
  key: number;
  text: string;
}

/** What is said in the chat of the open group. One connection at a time. */
export const ChatRoom = createStore(
  class ChatRoom extends BaseStore {
    static override readonly byReference = ['messages', 'pinned', 'sending'];

    status!: ChatStatus;
    /** Oldest first. */
    messages!: readonly Message[];
    /** Whether the last change put older messages before the others. */
    isOlderAdded!: boolean;
    pinned!: Message | undefined;
    sending!: readonly Sending[];
    /** The next page of older messages to ask for, and the last there is. */
    paging!: { current: number; max: number };

    #connection: ChatConnection | undefined;
    #opening: Promise<boolean> = Promise.resolve(false);
    #saidWriting = 0;
    #sent = 0;

    override factory() {
      this.status = ChatStatus.CLOSE;
      this.messages = [];
      this.isOlderAdded = false;
      this.pinned = undefined;
      this.sending = [];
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
      return ChatDraftStore.of(PostStore.id);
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
      const answer = await connection.open();
      if (connection !== this.#connection) return false;
      this.join(answer);
      return this.isOpen;
    }

    private join(answer: FrameMessage | ErrorValue) {
      if (isError(answer)) {
        this.close();
        const isRefused = serverMessage(answer) === 'NOT_AUTHORIZED';
        this.status = isRefused ? ChatStatus.NOT_AUTHORIZED : ChatStatus.ERROR;
        return;
      }
      this.status = ChatStatus.AUTHORIZED;
      this.paging = { current: 0, max: 0 };
      void this.getUnreadMessages().then(this.checkFirstPage);
      for (const type of ['GetMessengers', 'GetPinnedMessage', 'SetLastSeenMessage'] as const)
        this.#connection?.tell(type);
    }

    /** A chat that can't say what was said is no chat without messages. */
    private checkFirstPage(answer: boolean | ErrorValue) {
      if (!isError(answer) || !this.isOpen) return;
      this.close();
      this.status = ChatStatus.ERROR;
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

    /** The connection broke off. */
    private onClose() {
      this.#connection = undefined;
      this.status = this.isOpen ? ChatStatus.CLOSE : ChatStatus.ERROR;
    }

    private onMessage({ type, message }: ChatFrame) {
      switch (type) {
        case 'SendMessage':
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

    /** A page may hold what came since the one before it: false when it brings nothing else. */
    private takePage({ unreadMessages, lastPage }: FrameMessage): boolean {
      const isFirst = this.paging.current === 0;
      const held = isFirst ? [] : this.messages;
      const known = new Set(held.map(({ id }) => id));
      const older = Object.values(unreadMessages ?? [])
        .map(toMessage)
        .filter(({ id }) => !known.has(id))
        .reverse();
      this.paging = { current: this.paging.current + 1, max: lastPage };
      this.isOlderAdded = !isFirst;
      this.messages = [...older, ...held];
      return older.length > 0 || isFirst;
    }

    /** Gives the id of the new message, or why it wasn't sent. */
    async sendMessage(text: string): Promise<Id | ErrorValue> {
      const connection = this.#connection;
      if (!connection) return AppError.create();
      const sending = { key: ++this.#sent, text };
      this.sending = [...this.sending, sending];
      const answer = await connection.ask('SendMessage', { content: text });
      this.settled(sending);
      return isError(answer) ? answer : answer.messageId;
    }

    private settled(sending: Sending) {
      this.sending = this.sending.filter((one) => one !== sending);
    }

    /** Sends what is typed. What could not be sent comes back, before what was typed since. */
    async sendTyped(): Promise<void> {
      const { message: text } = this;
      const { id } = PostStore;
      ChatDraftStore.keep(id, '');
      await this.takeOver(
        this.sendMessage(text),
        () => {},
        (failure) => {
          ChatDraftStore.keep(id, [text, ChatDraftStore.of(id)].filter(Boolean).join('\n'));
          ToastStore.failure(failure, 'Chat.send');
        },
      );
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

    private askToPin(messageId: Id, pinned: boolean): Promise<FrameMessage | ErrorValue> {
      return this.#connection?.ask('PinMessage', { messageId, pinned }) ?? Promise.resolve(AppError.create());
    }
  },
);
