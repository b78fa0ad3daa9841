import { answerFrame } from '../chat/answerFrame.ts';
import { type Connection, connect, disconnect } from '../chat/rooms.ts';
import { addDevice, receiverIdOf } from '../push/devices.ts';
import { state } from '../state.ts';
import { readToken } from '../tokens.ts';

type Handler = ((event: Event) => void) | null;

/** A WebSocket connected to the chat or the push service of the in-process back end. */
export class SandboxSocket extends EventTarget {
  static readonly CONNECTING = 0;
  static readonly OPEN = 1;
  static readonly CLOSING = 2;
  static readonly CLOSED = 3;

  readyState: number = SandboxSocket.CONNECTING;
  onopen: Handler = null;
  onmessage: Handler = null;
  onerror: Handler = null;
  onclose: Handler = null;
  private readonly connection: Connection;
  private leave = () => {};

  constructor(
    readonly url: string,
    protocol: string | string[] = [],
  ) {
    super();
    const { accountId, id: sessionId } = readToken([protocol].flat()[0] ?? '') ?? { accountId: 0, id: 0 };
    this.connection = {
      accountId,
      sessionId,
      send: (frame) => this.emit('message', { data: JSON.stringify(frame) }),
      drop: () => this.end(1006),
    };
    const isKnown = state.accounts.some(({ id }) => id === accountId) && state.chatMode !== 'unreachable';
    const isDevice = receiverIdOf(url) !== undefined;
    queueMicrotask(() => (isDevice || isKnown ? this.open() : this.fail()));
  }

  send(text: string): void {
    if (this.readyState === SandboxSocket.CONNECTING) throw new Error('The socket is not open yet');
    if (this.readyState === SandboxSocket.OPEN) queueMicrotask(() => answerFrame(text, this.connection));
  }

  close(code = 1000): void {
    if (this.readyState >= SandboxSocket.CLOSING) return;
    this.readyState = SandboxSocket.CLOSING;
    queueMicrotask(() => this.end(code));
  }

  private open(): void {
    if (this.readyState !== SandboxSocket.CONNECTING) return;
    this.readyState = SandboxSocket.OPEN;
    this.leave = this.join();
    this.emit('open');
  }

  private join(): () => void {
    const userId = receiverIdOf(this.url);
    if (userId !== undefined)
      return addDevice({
        userId,
        send: (message) => this.emit('message', { data: JSON.stringify(message) }),
      });
    connect(this.connection);
    return () => disconnect(this.connection);
  }

  private fail(): void {
    this.emit('error');
    this.end(1006);
  }

  private end(code: number): void {
    if (this.readyState === SandboxSocket.CLOSED) return;
    this.readyState = SandboxSocket.CLOSED;
    this.leave();
    this.emit('close', { code, wasClean: code !== 1006 });
  }

  private emit(type: 'open' | 'message' | 'error' | 'close', detail = {}): void {
    const event = Object.assign(new Event(type), detail);
    // In happy-dom, this also calls handler properties such as `onmessage`.
    this.dispatchEvent(event);
  }
}
