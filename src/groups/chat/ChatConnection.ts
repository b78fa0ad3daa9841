import { dropNulls } from '@/lib/dropNulls';
import { AppError, type ErrorValue, isError } from '@/services/AppError';
import { session } from '@/services/session';
import { settings } from '@/services/settings';
import type { ChatFrame, FrameMessage, FrameType, Id } from './ChatFrame';
import { isSameText } from './Message';

/** Whoever leaves a question unanswered for so long isn't there any more. */
const PATIENCE_MS = 30_000;

const successes = ['AUTHORIZED', 'MESSAGE_SENT', 'PINNED', 'UNPINNED', 'SUCCESS'];

interface Question {
  type: FrameType;
  /** What was said, if anything. */
  text: string | undefined;
  tell: (answer: FrameMessage | ErrorValue) => void;
}

interface Options {
  groupId: Id;
  /** Everybody hears what somebody says: only the user's own message answers the user. */
  userId: Id | undefined;
  /** What the service tells, asked or not. Refusals go to who asked. */
  onFrame: (frame: ChatFrame) => void;
  /** The connection is gone, and not because `close` was called. */
  onEnd: () => void;
}

function readFrame(text: string): ChatFrame | undefined {
  try {
    const frame = dropNulls(JSON.parse(text));
    return typeof frame?.message === 'object' && frame.message ? frame : undefined;
  } catch {
    // Outside input: what can't be read says nothing.
    return undefined;
  }
}

/** One connection to the chat of one group. After its end nothing comes of it any more. */
export class ChatConnection {
  readonly groupId: Id;
  #options: Options;
  #socket: WebSocket | undefined;
  #questions: Question[] = [];

  constructor(options: Options) {
    this.groupId = options.groupId;
    this.#options = options;
  }

  /** Settles once the service has let the user in, or has not. */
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

  /** Nothing waits for an answer. */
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
    // That somebody has left is news, whatever its status says.
    const isRefused =
      type !== 'UserDisconnected' && message.status !== undefined && !successes.includes(message.status);
    if (!isRefused) this.#options.onFrame(frame);
    const isOfOthers = type === 'SendMessage' && !isRefused && message.sender !== this.#options.userId;
    if (!isOfOthers) this.#answer(type, isRefused ? AppError.create({ message: message.status }) : message);
  }

  /** The service answers in order. What the user says on another device mixes in, with words of its own. */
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
