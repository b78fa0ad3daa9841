import { runInAction } from 'mobx';
import { whenLockReleased } from '@/device/tabLock';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { AppError, type ErrorValue, isError, serverMessage } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import { UserStore } from '@/stores/UserStore';
import { PostStore } from '../PostStore';
import { ChatConnection } from './ChatConnection';
import { type ChatFrame, ChatStatus, type FrameMessage, type FrameType, type Id } from './ChatFrame';
import { ChatOutbox, type OutgoingMessage } from './ChatOutbox';
import { ChatPeople } from './ChatPeople';
import { isNotIn, type Message, oldestFirst, toMessage } from './Message';

/** Shorter timeout for a connection that may have died while the device slept. */
const WAKE_TIMEOUT_MS = 6000;

/** Connection to the chat of the open group, with its messages. */
export const ChatRoom = createStore(
  class ChatRoom extends BaseStore {
    static override readonly byReference = ['messages', 'pinned'];

    status!: ChatStatus;
    messages!: readonly Message[];
    /** Whether the last update prepended older messages. The list then keeps its scroll position. */
    isOlderAdded!: boolean;
    pinned!: Message | undefined;
    /** Next page of older messages to request, and the last page. */
    paging!: { current: number; max: number };
    /** The latest messages are still loading. Messages can already be sent and received. */
    isLoadingHistory!: boolean;

    #connection: ChatConnection | undefined;
    #opening: Promise<boolean> = Promise.resolve(false);
    /** Number of screens that show the messages. The group page may be connected without showing them. */
    #readers = 0;
    #receivedMeanwhile: Message[] = [];
    /**
     * Whether this connection has loaded the latest messages. Only then does a missing message count as
     * undelivered.
     */
    #hasLatest = false;

    override factory() {
      this.status = ChatStatus.CLOSE;
      this.messages = [];
      this.isOlderAdded = false;
      this.pinned = undefined;
      this.paging = { current: 0, max: 0 };
      this.isLoadingHistory = false;
    }

    override reset() {
      this.close();
      super.reset();
    }

    get isAuthorized(): boolean {
      return PostStore.isUserOwned || PostStore.isUserJoinedOrSuspended;
    }

    get isOpen(): boolean {
      return this.status === ChatStatus.AUTHORIZED;
    }

    /** Messages, with the timestamp of each day before its first message. */
    get _rows(): (number | Message)[] {
      return this.messages.flatMap((message, index) =>
        message.day === this.messages[index - 1]?.day ? message : [message.day, message],
      );
    }

    get hasOlder(): boolean {
      const { current, max } = this.paging;
      return current > 0 && current <= max;
    }

    /** Connects unless already connected. Resolves to true once the service has admitted the user. */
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
      const response = await connection.open();
      if (connection !== this.#connection) return false;
      if (isError(response)) this.fail(response);
      else await this.join(connection);
      return connection === this.#connection && this.isOpen;
    }

    /** Opens the chat and loads its history. Messages can be sent even if the history isn't loaded. */
    private async join(connection: ChatConnection) {
      this.status = ChatStatus.AUTHORIZED;
      this.isLoadingHistory = true;
      const historyRequest = connection.request('GetUnreadMessages', { lastReceivedMessageId: 0, page: 0 });
      for (const type of ['GetMessengers', 'GetPinnedMessage'] as const) connection.send(type);
      this.markSeen();
      const response = await historyRequest;
      if (connection !== this.#connection) return;
      runInAction(() => {
        if (!isError(response)) this.mergeLatest(response);
        this.endLoading();
      });
      if (!isError(response)) void this.confirmDelivery(ChatOutbox.unconfirmed(PostStore.id));
    }

    private endLoading() {
      this.isLoadingHistory = false;
      this.#receivedMeanwhile = [];
    }

    /** Marks messages as seen while they are on screen. Returns a function that ends this. */
    trackReading(): () => void {
      this.#readers += 1;
      this.markSeen();
      return () => {
        this.#readers -= 1;
      };
    }

    private markSeen() {
      const isSeen = this.#readers > 0 && document.visibilityState === 'visible';
      if (isSeen) this.#connection?.send('SetLastSeenMessage');
    }

    private fail(reason: ErrorValue) {
      this.close();
      const isRefused = serverMessage(reason) === 'NOT_AUTHORIZED';
      this.status = isRefused ? ChatStatus.NOT_AUTHORIZED : ChatStatus.ERROR;
    }

    /** Looks for messages of uncertain delivery in the history, and marks the missing ones as undelivered. */
    async confirmDelivery(uncertainMessages: readonly OutgoingMessage[]) {
      const connection = this.#connection;
      if (!this.isOpen || !this.#hasLatest || !uncertainMessages.length) return;
      const { id } = PostStore;
      const keys = uncertainMessages.map(({ key }) => key);
      // Wait until other tabs have finished sending.
      await Promise.all(keys.map(whenLockReleased));
      const getUnconfirmed = () => ChatOutbox.unconfirmed(id).filter(({ key }) => keys.includes(key));
      // Wait for any response: it confirms that the service has received all earlier messages.
      if (getUnconfirmed().length) await connection?.request('GetMessengers');
      const isLoaded = (messageId: Id | undefined) => this.messages.some((one) => one.id === messageId);
      while (connection === this.#connection) {
        if (!this.hasOlder || getUnconfirmed().every(({ after }) => isLoaded(after)))
          return ChatOutbox.markLost(id, getUnconfirmed());
        // Without the history, it stays uncertain whether the messages were delivered.
        if (isError(await this.getUnreadMessages())) return;
      }
    }

    /**
     * Called when the user returns to the chat or the device is online again. Reconnects if the connection
     * died.
     */
    async reconnectIfDead() {
      if (this.isOpen) {
        this.markSeen();
        await this.#connection?.request('GetMessengers', {}, WAKE_TIMEOUT_MS);
      }
      if (this.status === ChatStatus.CLOSE || this.status === ChatStatus.ERROR) await this.init();
    }

    close() {
      const connection = this.#connection;
      this.#connection = undefined;
      connection?.close();
      this.endLoading();
      if (this.status !== ChatStatus.NOT_AUTHORIZED) this.status = ChatStatus.CLOSE;
    }

    /**
     * Called when the connection is lost. Reconnects if messages are unconfirmed, to find out whether they
     * were delivered.
     */
    private onClose() {
      this.#connection = undefined;
      this.endLoading();
      const hasBeenOpen = this.isOpen;
      this.status = hasBeenOpen ? ChatStatus.CLOSE : ChatStatus.ERROR;
      // The socket doesn't report an expired session. This request does, and then signs the user out.
      void umsClient.get('getUserInfo');
      if (hasBeenOpen && ChatOutbox.unconfirmed(PostStore.id).length) void this.init();
    }

    private onMessage({ type, message }: ChatFrame) {
      switch (type) {
        case 'SendMessage':
          this.add(toMessage({ ...message, message: undefined, id: message.messageId }));
          this.markSeen();
          break;
        case 'GetMessengers':
          ChatPeople.setMessengers(message.messengers);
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
          // Clear the message here, as the service may refuse `GetPinnedMessage` when no message is pinned.
          if (message.status === 'UNPINNED') this.pinned = undefined;
          this.#connection?.send('GetPinnedMessage');
          break;
        case 'GetPinnedMessage':
          this.pinned = message.message ? toMessage(message.message) : undefined;
          break;
      }
    }

    private add(message: Message) {
      if (this.messages.some(({ id }) => id === message.id)) return;
      this.isOlderAdded = false;
      if (this.isLoadingHistory) this.#receivedMeanwhile.push(message);
      this.show([...this.messages, message]);
      if (ChatPeople.writing?.id === message.sender) ChatPeople.stopWriting();
    }

    private show(messages: readonly Message[]) {
      this.messages = messages;
      if (!this.#hasLatest) return;
      const idsToPin = ChatOutbox.removeDelivered(PostStore.id, messages, !this.hasOlder);
      for (const id of idsToPin) void this.pinMessage(id);
    }

    /** Loads the next page of older messages. Resolves to false if there is none. */
    async getUnreadMessages(): Promise<boolean | ErrorValue> {
      const { current, max } = this.paging;
      const connection = this.#connection;
      if (current > max || !connection) return false;
      const response = await connection.request('GetUnreadMessages', {
        lastReceivedMessageId: 0,
        page: current,
      });
      if (isError(response)) return response;
      if (connection !== this.#connection || current !== this.paging.current) return false;
      return this.prependPage(response) || this.getUnreadMessages();
    }

    /**
     * Adds a page of older messages. Returns false if all of them were already loaded, which happens when new
     * messages have shifted the pages.
     */
    private prependPage({ unreadMessages, lastPage }: FrameMessage): boolean {
      const olderMessages = oldestFirst(unreadMessages).filter(isNotIn(this.messages));
      this.paging = { current: this.paging.current + 1, max: lastPage };
      this.isOlderAdded = true;
      this.show([...olderMessages, ...this.messages]);
      return olderMessages.length > 0;
    }

    /**
     * Merges the latest messages after a reconnection. Keeps the older ones, unless there is a gap between
     * them and the latest page.
     */
    private mergeLatest({ unreadMessages, lastPage }: FrameMessage) {
      const latestMessages = oldestFirst(unreadMessages);
      const overlapStart = this.messages.findIndex(({ id }) => id === latestMessages[0]?.id);
      const earlierMessages = this.messages.slice(0, Math.max(overlapStart, 0));
      this.paging = { current: overlapStart < 0 ? 1 : this.paging.current, max: lastPage };
      this.isOlderAdded = false;
      this.#hasLatest = true;
      this.show([
        ...earlierMessages,
        ...latestMessages,
        ...this.#receivedMeanwhile.filter(isNotIn(latestMessages)),
      ]);
    }

    async request(type: FrameType, fields?: object): Promise<FrameMessage | ErrorValue> {
      return (await this.#connection?.request(type, fields)) ?? AppError.create();
    }

    /** Sends a frame without waiting for a response. */
    send(type: FrameType, fields?: object) {
      this.#connection?.send(type, fields);
    }

    async pinMessage(messageId: Id): Promise<Id | ErrorValue> {
      const response = await this.setPinned(messageId, true);
      return isError(response) ? response : messageId;
    }

    async unpinMessage(messageId: Id): Promise<true | ErrorValue> {
      const response = await this.setPinned(messageId, false);
      return isError(response) ? response : true;
    }

    /** Pins or unpins a message. If there is no response, checks which message is pinned. */
    private setPinned(messageId: Id, pinned: boolean): Promise<FrameMessage | ErrorValue | undefined> {
      return confirmChange(this.request('PinMessage', { messageId, pinned }), async () => {
        await this.init();
        const response = await this.request('GetPinnedMessage');
        return isError(response) ? response : (response.message?.id === messageId) === pinned;
      });
    }
  },
);
