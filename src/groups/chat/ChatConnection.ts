import { dropNulls } from '@/lib/dropNulls';
import { AppError, type ErrorValue, isError } from '@/services/AppError';
import { session } from '@/services/session';
import { settings } from '@/services/settings';
import type { ChatFrame, FrameMessage, FrameType, Id } from './ChatFrame';
import { isSameText } from './Message';

/** Response timeout. After it, the connection is considered lost. */
const RESPONSE_TIMEOUT_MS = 30_000;

const SUCCESS_STATUSES = ['AUTHORIZED', 'MESSAGE_SENT', 'PINNED', 'UNPINNED', 'SUCCESS'];

interface PendingRequest {
  type: FrameType;
  /** Text of a sent message, to match the response to its request. */
  text: string | undefined;
  resolveResponse: (response: FrameMessage | ErrorValue) => void;
}

interface Options {
  groupId: Id;
  /** `SendMessage` frames reach all members. Only those from this user count as responses. */
  userId: Id | undefined;
  /** Called with every frame except refusals. `request` returns those as errors. */
  onFrame: (frame: ChatFrame) => void;
  /** Called when the connection is lost, but not after `close`. */
  onEnd: () => void;
}

function readFrame(text: string): ChatFrame | undefined {
  try {
    const frame = dropNulls(JSON.parse(text));
    return typeof frame?.message === 'object' && frame.message ? frame : undefined;
  } catch {
    return undefined;
  }
}

/** WebSocket connection to the chat of one group. Calls no callbacks after it has ended. */
export class ChatConnection {
  readonly groupId: Id;
  #options: Options;
  #socket: WebSocket | undefined;
  #pending: PendingRequest[] = [];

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
    this.#socket.onopen = () => this.send('JoinChat');
    this.#socket.onmessage = ({ data }) => this.#handleFrame(data);
    this.#socket.onclose = () => this.#end();
    return this.#awaitResponse('JoinChat');
  }

  /** Sends a frame without waiting for a response. */
  send(type: FrameType, fields: object = {}): void {
    if (this.#socket?.readyState !== WebSocket.OPEN) return;
    this.#socket.send(JSON.stringify({ message: { postId: this.groupId, ...fields }, type }));
  }

  request(
    type: FrameType,
    fields: object = {},
    timeout = RESPONSE_TIMEOUT_MS,
  ): Promise<FrameMessage | ErrorValue> {
    const response = this.#awaitResponse(type, fields, timeout);
    this.send(type, fields);
    return response;
  }

  close(): void {
    const socket = this.#socket;
    this.#detach();
    socket?.close(1000);
  }

  #awaitResponse(
    type: FrameType,
    fields: object = {},
    timeout = RESPONSE_TIMEOUT_MS,
  ): Promise<FrameMessage | ErrorValue> {
    if (!this.#socket) return Promise.resolve(AppError.create());
    return new Promise((resolve) => {
      const timer = setTimeout(() => {
        const socket = this.#socket;
        this.#end();
        socket?.close();
      }, timeout);
      const resolveResponse = (response: FrameMessage | ErrorValue) => {
        clearTimeout(timer);
        resolve(response);
      };
      this.#pending.push({ type, text: Object(fields).content, resolveResponse });
    });
  }

  #handleFrame(text: string): void {
    const frame = readFrame(text);
    if (!frame) return;
    const { type, message } = frame;
    // `UserDisconnected` frames are never refusals, although their status isn't one of the successful ones.
    const isRefused =
      type !== 'UserDisconnected' &&
      message.status !== undefined &&
      !SUCCESS_STATUSES.includes(message.status);
    if (!isRefused) this.#options.onFrame(frame);
    const isFromOthers = type === 'SendMessage' && !isRefused && message.sender !== this.#options.userId;
    if (!isFromOthers)
      this.#resolveRequest(type, isRefused ? AppError.create({ message: message.status }) : message);
  }

  /**
   * Resolves the oldest request of this type, as responses arrive in order. Sent messages are also matched by
   * their text, as the user may send others from another device.
   */
  #resolveRequest(type: FrameType, response: FrameMessage | ErrorValue): void {
    const isMatch = ({ text }: PendingRequest) =>
      text === undefined || isError(response) || isSameText(text, response.content);
    const request = this.#pending.find((one) => one.type === type && isMatch(one));
    if (!request) return;
    this.#pending = this.#pending.filter((one) => one !== request);
    request.resolveResponse(response);
  }

  #end(): void {
    if (!this.#socket) return;
    this.#detach();
    this.#options.onEnd();
  }

  #detach(): void {
    if (this.#socket) Object.assign(this.#socket, { onopen: null, onmessage: null, onclose: null });
    this.#socket = undefined;
    for (const { resolveResponse } of this.#pending.splice(0)) resolveResponse(AppError.create());
  }
}
