import { writeFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { type Context, unsupported } from './Context';
import { SCREEN } from './Driver';
import { toJpeg } from './inPage';
import { type FilePayload, movePointer, pathOf, pressKeys, typeInto } from './input';
import { Locating } from './Locating';
import { Locator } from './Locator';
import { NotReady, retryUntilReady } from './retryUntilReady';
import { matchesFilter, type Route, type SeenRequest, type SeenResponse, type UrlFilter } from './Traffic';

type Listener = (payload: never) => unknown;

interface Size {
  width: number;
  height: number;
}

/** Implements Playwright's `FrameLocator`. */
class Frame extends Locating<Locator> {
  constructor(
    private readonly page: Page,
    private readonly frames: readonly string[],
  ) {
    super();
  }

  protected find = (selector: string): Locator => new Locator(this.page, this.frames, selector);
}

/** Implements Playwright's `Page`. */
export class Page extends Locating<Locator> {
  private readonly locatorHandlers: { seen: Locator; clear: () => Promise<unknown> }[] = [];

  constructor(
    private readonly owner: Context,
    readonly handle: string,
    private size: Size,
  ) {
    super();
  }

  protected find = (selector: string): Locator => new Locator(this, [], selector);
  frameLocator = (selector: string): Frame => new Frame(this, [selector]);
  context = (): Context => this.owner;
  viewportSize = (): Size => this.size;

  get commands() {
    return this.owner.commands;
  }

  private within<Result>(action: () => Promise<Result>): Promise<Result> {
    return this.commands.within(this.handle, [], action);
  }

  private send<Result>(method: 'GET' | 'POST' | 'DELETE', path: string, body?: object): Promise<Result> {
    return this.within(() => this.commands.driver.send<Result>(method, path, body));
  }

  readonly keyboard = {
    press: (keys: string) => this.within(() => pressKeys(this.commands.driver, keys)),
    type: async (text: string, { delay = 0 } = {}) => {
      for (const letter of text) {
        await this.keyboard.press(letter);
        await sleep(delay);
      }
    },
  };

  readonly mouse = {
    click: (x: number, y: number) => this.within(() => movePointer(this.commands.driver, { x, y }, 1)),
    wheel: (left: number, top: number) =>
      this.evaluate((offset) => window.scrollBy({ ...offset, behavior: 'instant' }), { left, top }),
  };

  /** Requests from the test process, not from the page. */
  readonly request = {
    post: (address: string) => fetch(address, { method: 'POST' }),
    get: async (address: string) => {
      const { headers } = await fetch(address);
      return { headers: () => Object.fromEntries(headers) };
    },
  };

  get clock(): never {
    return unsupported("can't set the clock");
  }

  goto = (url: string) => this.send<null>('POST', '/url', { url });
  goBack = () => this.send<null>('POST', '/back');
  reload = () => this.send<null>('POST', '/refresh');
  title = () => this.send<string>('GET', '/title');
  content = (): Promise<string> => this.evaluate(() => document.documentElement.outerHTML);

  async close(): Promise<void> {
    await this.send('DELETE', '/window');
    await this.owner.updateWindows();
  }

  evaluate<Arg, Result>(pageFunction: (arg: Arg) => Result, arg?: Arg): Promise<Awaited<Result>> {
    return this.within(() => this.commands.run(pageFunction, arg as Arg));
  }

  async waitForFunction<Arg>(predicate: (arg: Arg) => unknown, arg?: Arg): Promise<void> {
    await retryUntilReady(String(predicate), async () => {
      if (!(await this.evaluate(predicate, arg))) throw new NotReady('it is false');
    });
  }

  waitForTimeout = (ms: number): Promise<void> => sleep(ms);
  waitForLoadState = (): Promise<void> => this.owner.traffic.waitUntilIdle();

  async setViewportSize(size: Size): Promise<void> {
    this.size = size;
    const readInnerSize = () => this.evaluate(() => [window.innerWidth, window.innerHeight] as const);
    // Centre the window: the pointer is in the middle of the display, and the window below it gets the focus.
    const resize = (width: number, height: number) => {
      const [x, y] = [(SCREEN.width - width) / 2, (SCREEN.height - height) / 2].map(Math.floor);
      return this.send('POST', '/window/rect', { x, y, width, height });
    };
    await resize(size.width, size.height);
    await sleep(200);
    // The window has a border, which adds to its size.
    const [width, height] = await readInnerSize();
    if (width !== size.width || height !== size.height)
      await resize(2 * size.width - width, 2 * size.height - height);
    await sleep(200);
  }

  async screenshot({ path, type = 'png' }: { path?: string; type?: string } = {}): Promise<Buffer> {
    const png = await this.send<string>('GET', '/screenshot');
    const picture = Buffer.from(type === 'png' ? png : await this.evaluate(toJpeg, png), 'base64');
    if (path) writeFileSync(path, picture);
    return picture;
  }

  async setContent(markup: string): Promise<void> {
    await this.evaluate((html) => {
      document.body.innerHTML = html;
    }, markup);
  }

  pdf = (): never => unsupported("can't print");

  /** The handlers are checked before each click, not continuously as in Playwright. */
  async addLocatorHandler(locator: Locator, clear: () => Promise<unknown>): Promise<void> {
    this.locatorHandlers.push({ seen: locator, clear });
  }

  async runLocatorHandlers(): Promise<void> {
    const handlers = this.locatorHandlers.splice(0);
    for (const { seen: locator, clear } of handlers) if (await locator.isVisible()) await clear();
    this.locatorHandlers.push(...handlers);
  }

  /** Events are shared by all windows of a browser. */
  on = (kind: string, listener: Listener): void => this.owner.on(kind, listener);

  addInitScript = (script: (arg: never) => unknown, arg?: unknown): Promise<void> =>
    this.owner.addInitScript(script, arg);

  async route(filter: UrlFilter<SeenRequest>, handle: (route: Route) => unknown): Promise<void> {
    this.owner.traffic.routes.set(filter, handle);
  }

  async unroute(filter: UrlFilter<SeenRequest>): Promise<void> {
    this.owner.traffic.routes.delete(filter);
  }

  waitForRequest = (filter: UrlFilter<SeenRequest>): Promise<SeenRequest> =>
    this.waitForTraffic('request', filter);
  waitForResponse = (filter: UrlFilter<SeenResponse>): Promise<SeenResponse> =>
    this.waitForTraffic('response', filter);

  private async waitForTraffic<Message extends { url: () => string }>(
    kind: string,
    filter: UrlFilter<Message>,
  ): Promise<Message> {
    let match: Message | undefined;
    this.on(kind, (message: Message) => {
      if (!match && matchesFilter(filter, message)) match = message;
    });
    return retryUntilReady(`a ${kind}`, async () => {
      if (!match) throw new NotReady('none matches');
      return match;
    });
  }

  async waitForEvent(kind: 'popup' | 'close' | 'filechooser'): Promise<unknown> {
    if (kind === 'popup') return this.owner.waitForEvent();
    if (kind === 'filechooser') return this.chooser();
    return retryUntilReady('the window to close', async () => {
      if ((await this.owner.updateWindows()).includes(this)) throw new NotReady('it is still open');
    });
  }

  /** WebKit's file dialog would stay open, so the file input is marked instead. */
  private async chooser() {
    await this.evaluate(() => {
      const markField = (field: HTMLInputElement) => {
        // WebDriver can only set the files of an input in the document.
        if (!field.isConnected) document.body.append(field);
        field.dataset.isChosen = '';
      };
      const originalClick = HTMLInputElement.prototype.click;
      HTMLInputElement.prototype.click = function click() {
        if (this.type === 'file') markField(this);
        else originalClick.call(this);
      };
      const onClick = (event: Event) => {
        const target = event.target as HTMLElement;
        const field = target.closest('label')?.control ?? target;
        if (!(field instanceof HTMLInputElement) || field.type !== 'file') return;
        event.preventDefault();
        markField(field);
      };
      window.addEventListener('click', onClick, true);
    });
    const field = this.locator('[data-is-chosen]');
    await field.waitFor({ state: 'attached' });
    const setFiles = (file: string | FilePayload) =>
      this.within(async () => {
        const [element] = await this.commands.findAll(field.selector);
        if (element) await typeInto(this.commands.driver, element, pathOf(file));
      });
    return { setFiles };
  }
}
