import { dropNulls } from '@/lib/dropNulls';
import { AppError, type ErrorValue, isError } from '@/services/AppError';
import { session } from '@/services/session';
import { settings } from '@/services/settings';
import type { ChatFrame, FrameMessage, FrameType, Id } from './ChatFrame';
import { isSameText } from './Message';

/** Response timeout. After it, the connection is considered lost. */
const PATIENCE_MS = 30_000;

const successes = ['AUTHORIZED', 'MESSAGE_SENT', 'PINNED', 'UNPINNED', 'SUCCESS'];

interface Question {
  type: FrameType;
  /** Text of a sent message, to match the response to its request. */
  text: string | undefined;
  tell: (answer: FrameMessage | ErrorValue) => void;
}

interface Options {
  groupId: Id;
  /** `SendMessage` frames reach all members. Only those from this user count as responses. */
  userId: Id | undefined;
  /** Called with every frame except refusals, which only the sender of the request receives. */
  onFrame: (frame: ChatFrame) => void;
  /** Called when the connection is lost, but not after `close`. */
  onEnd: () => void;
}

function readFrame(text: string): ChatFrame | undefined {
  try {
    const frame = dropNulls(JSON.parse(text));
    return typeof frame?.message === 'object' && frame.message ? frame : undefined;
  } catch {
    // Invalid frames are ignored.
    return undefined;
  }
}

/** WebSocket connection to the chat of one group. Calls no callbacks after it has ended. */
export class ChatConnection {
  readonly groupId: Id;
  #options: Options;
  #socket: WebSocket | undefined;
  #questions: Question[] = [];

  constructor(options: Options) {
    this.groupId = options.groupId;
    this.#options = options;
  }

  /** Resolves once the service has admitted or refused the user. */
  open(): Promise<FrameMessage | ErrorValue> {
    try {
      this.#socket = new WebSocket(settings.CHAT_WEBSOCKET, session.token);
    } catch (reason) {
      return Promise.resolve(AppError.create({ reason }));
    }
    this.#socket.onopen = () => this.tell('JoinChat');
    this.#socket.onmessage = ({ data }) => this.#read(data);
    this.#socket.onclose = () => this.#end();
    return this.#wait('JoinChat');
  }

  /** Sends a frame without waiting for a response. */
  tell(type: FrameType, fields: object = {}): void {
    if (this.#socket?.readyState !== WebSocket.OPEN) return;
    this.#socket.send(JSON.stringify({ message: { postId: this.groupId, ...fields }, type }));
  }

  ask(type: FrameType, fields: object = {}, patience = PATIENCE_MS): Promise<FrameMessage | ErrorValue> {
    const answer = this.#wait(type, fields, patience);
    this.tell(type, fields);
    return answer;
  }

  close(): void {
    const socket = this.#socket;
    this.#forget();
    socket?.close(1000);
  }

  #wait(type: FrameType, fields: object = {}, patience = PATIENCE_MS): Promise<FrameMessage | ErrorValue> {
    if (!this.#socket) return Promise.resolve(AppError.create());
    return new Promise((resolve) => {
      const timer = setTimeout(() => {
        const socket = this.#socket;
        this.#end();
        socket?.close();
      }, patience);
      const tell = (answer: FrameMessage | ErrorValue) => {
        clearTimeout(timer);
        resolve(answer);
      };
      this.#questions.push({ type, text: Object(fields).content, tell });
    });
  }

  #read(text: string): void {
    const frame = readFrame(text);
    if (!frame) return;
    const { type, message } = frame;
    // `UserDisconnected` frames have a status that isn't a success, but aren't refusals.
    const isRefused =
      type !== 'UserDisconnected' && message.status !== undefined && !successes.includes(message.status);
    if (!isRefused) this.#options.onFrame(frame);
    const isOfOthers = type === 'SendMessage' && !isRefused && message.sender !== this.#options.userId;
    if (!isOfOthers) this.#answer(type, isRefused ? AppError.create({ message: message.status }) : message);
  }

  /**
   * Responses arrive in order. Messages that the user sends from another device are told apart by their text.
   */
  #answer(type: FrameType, answer: FrameMessage | ErrorValue): void {
    const isAnswered = ({ text }: Question) =>
      text === undefined || isError(answer) || isSameText(text, answer.content);
    const question = this.#questions.find((one) => one.type === type && isAnswered(one));
    if (!question) return;
    this.#questions = this.#questions.filter((one) => one !== question);
    question.tell(answer);
  }

  #end(): void {
    if (!this.#socket) return;
    this.#forget();
    this.#options.onEnd();
  }

  #forget(): void {
    if (this.#socket) Object.assign(this.#socket, { onopen: null, onmessage: null, onclose: null });
    this.#socket = undefined;
    for (const { tell } of this.#questions.splice(0)) tell(AppError.create());
  }
}
