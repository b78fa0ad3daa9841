import { TestRunner } from 'vitest';
import { CommandQueue } from './CommandQueue';
import { Driver } from './Driver';
import { type InitOptions, initScript } from './initScript';
import { Page } from './Page';
import { NotReady, retryUntilReady } from './retryUntilReady';
import { EVENTS_PATH, Traffic } from './Traffic';

export interface ContextOptions {
  viewport: { width: number; height: number };
  locale: string;
  serviceWorkers?: 'allow' | 'block';
}

/** Skips the current test, because WebKit's driver lacks a feature. */
export function unsupported(limitation: string): never {
  TestRunner.getCurrentTest()?.context.skip(`WebKit's driver ${limitation}`);
  throw new Error(`WebKit's driver ${limitation}`);
}

/** Implements Playwright's `BrowserContext`. Each context is a WebKit with a fresh profile. */
export class Context {
  private open: Page[] = [];
  private readonly others: Context[] = [];

  private constructor(
    readonly commands: CommandQueue,
    readonly traffic: Traffic,
    private readonly options: ContextOptions,
  ) {}

  static async start(options: ContextOptions): Promise<Context> {
    const traffic = new Traffic();
    const driver = await Driver.start(await traffic.start());
    const context = new Context(new CommandQueue(driver), traffic, options);
    const { locale, serviceWorkers } = options;
    await context.addInitScript(initScript, {
      locale,
      eventsPath: EVENTS_PATH,
      keepsWorkers: serviceWorkers === 'allow',
    } satisfies InitOptions);
    return context;
  }

  /** The browser starts with one window, which the first call returns. */
  async newPage(): Promise<Page> {
    const { driver } = this.commands;
    if (this.open.length > 0) await driver.send('POST', '/window/new', { type: 'window' });
    const page = (await this.updateWindows()).at(-1);
    if (!page) throw new Error('No window has opened');
    await page.setViewportSize(this.options.viewport);
    return page;
  }

  /** Updates the list of windows, because pages also open and close them. */
  async updateWindows(): Promise<Page[]> {
    const handles = await this.commands.driver.send<string[]>('GET', '/window/handles');
    const knownPages = this.open.filter(({ handle }) => handles.includes(handle));
    const newHandles = handles.filter((handle) => !knownPages.some((page) => page.handle === handle));
    const newPages = newHandles.map((handle) => new Page(this, handle, this.options.viewport));
    this.open = [...knownPages, ...newPages];
    for (const page of newPages) this.traffic.events.emit('page', page);
    return this.open;
  }

  /** Windows of the last update, because this method is synchronous. */
  pages(): Page[] {
    void this.updateWindows();
    return this.open;
  }

  async waitForEvent(): Promise<Page> {
    const knownPages = this.open;
    return retryUntilReady('a window', async () => {
      const openedPage = (await this.updateWindows()).find((page) => !knownPages.includes(page));
      if (!openedPage) throw new NotReady('none has opened');
      return openedPage;
    });
  }

  browser() {
    return {
      newContext: async (options: ContextOptions) => {
        const context = await Context.start(options);
        this.others.push(context);
        return context;
      },
    };
  }

  async addInitScript(script: (arg: never) => unknown, arg?: unknown): Promise<void> {
    this.traffic.scripts.push(`(${script})(${JSON.stringify(arg)});`);
  }

  on(kind: string, listener: (payload: never) => unknown): void {
    this.traffic.events.on(kind, listener as (payload: unknown) => unknown);
  }

  /** Replaces the clipboard, because WebKit doesn't allow reading it without a click. */
  async grantPermissions(): Promise<void> {
    await this.addInitScript(() => {
      let clipboardText: string | Promise<string> = '';
      const { clipboard } = navigator;
      clipboard.writeText = async (text) => {
        clipboardText = text;
      };
      clipboard.write = async ([item]) => {
        clipboardText = item?.getType('text/plain').then((content) => content.text()) ?? '';
      };
      clipboard.readText = async () => clipboardText;
    });
  }

  serviceWorkers = (): never => unsupported("can't run scripts in service workers");

  async setOffline(isOffline: boolean): Promise<void> {
    this.traffic.isOffline = isOffline;
    const updateConnection = (isOff: boolean) => {
      Object.defineProperty(navigator, 'onLine', { configurable: true, get: () => !isOff });
      window.dispatchEvent(new Event(isOff ? 'offline' : 'online'));
    };
    for (const page of this.open) await page.evaluate(updateConnection, isOffline);
  }

  async close(): Promise<void> {
    await Promise.all(this.others.map((other) => other.close()));
    await this.commands.driver.close();
    this.traffic.close();
  }
}
