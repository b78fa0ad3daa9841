import { type Driver, ELEMENT } from './Driver';
import { type Finder, finderScript } from './finder';
import { NotReady } from './retryUntilReady';

declare global {
  interface Window {
    finder: Finder;
  }
}

interface Reply<Result> {
  isReady?: boolean;
  failure?: string;
  answer: Result;
}

export type ElementReference = { [ELEMENT]: string };

/** Runs commands one after the other, because the driver has a single current window and frame. */
export class CommandQueue {
  private here = '';
  private queue: Promise<unknown> = Promise.resolve();

  constructor(readonly driver: Driver) {}

  /** Runs `act` in a window, or in a nested frame of it. */
  within<Result>(handle: string, frames: readonly string[], act: () => Promise<Result>): Promise<Result> {
    const done = this.queue.then(async () => {
      if (this.here !== handle) await this.driver.send('POST', '/window', { handle });
      this.here = handle;
      if (frames.length === 0) return act();
      try {
        for (const selector of frames) {
          const [id] = await this.findAll(selector);
          if (!id) throw new NotReady(`there is no frame ${selector}`);
          await this.driver.send('POST', '/frame', { id });
        }
        return await act();
      } finally {
        await this.driver.send('POST', '/frame', { id: null });
      }
    });
    this.queue = done.catch(() => undefined);
    return done;
  }

  /** Runs a function in the page, where it can use `window.finder`. Arguments may be functions. */
  async run<Given extends unknown[], Result>(
    act: (...args: Given) => Result,
    ...args: Given
  ): Promise<Awaited<Result>> {
    const values = args.map((one) => (typeof one === 'function' ? `(${one})` : JSON.stringify(one)));
    const script = `const reply = arguments[0];
      if (!window.finder) return reply({ isReady: false });
      Promise.resolve().then(() => (${act})(${values})).then(
        (answer) => reply({ answer }),
        (failure) => reply({ failure: String(failure) }),
      );`;
    const execute = () =>
      this.driver.send<Reply<Awaited<Result>>>('POST', '/execute/async', { script, args: [] });
    let reply = await execute();
    if (reply.isReady === false) {
      await this.driver.send('POST', '/execute/sync', { script: finderScript, args: [] });
      reply = await execute();
    }
    if (reply.isReady === false) throw new NotReady('the page is navigating');
    if (reply.failure) throw new Error(reply.failure);
    return reply.answer;
  }

  findAll(selector: string): Promise<ElementReference[]> {
    const find = (wanted: string) =>
      window.finder.querySelectorAll(window.finder.parseSelector(wanted), document);
    return this.run(find, selector) as Promise<unknown> as Promise<ElementReference[]>;
  }
}
