import { type ChildProcess, spawn } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';

export const ELEMENT = 'element-6066-11e4-a52e-4f735466cecf';

export const SCREEN = { width: 1600, height: 1200 };

const SMALL_TOOLBAR_CSS =
  '* { margin: 0; border: 0; padding: 0; min-width: 0; font-size: 4px } image { -gtk-icon-source: none }';

/** Error response of the driver. `reason` is a WebDriver error code, such as "no such frame". */
class DriverError extends Error {
  constructor(
    readonly reason: string,
    message: string,
  ) {
    super(`${reason}: ${message}`);
  }
}

export const isNavigationError = (failure: unknown): boolean =>
  failure instanceof DriverError &&
  (/no such frame|stale element|no such element|unexpected alert/.test(failure.reason) ||
    /unload event|navigat/i.test(failure.message));

const freePort = () =>
  new Promise<number>((resolve) => {
    const server = createServer().listen(0, '127.0.0.1', () => {
      const address = server.address();
      server.close(() => resolve(Object(address).port));
    });
  });

/** A WebKit with a fresh profile and its own display, controlled through W3C WebDriver. */
export class Driver {
  private session = '';

  private constructor(
    private readonly process: ChildProcess,
    private readonly address: string,
    private readonly folder: string,
  ) {}

  static async start(proxy: string): Promise<Driver> {
    const folder = mkdtempSync(join(tmpdir(), 'mivelo-webkit-'));
    mkdirSync(join(folder, 'gtk-3.0'));
    // The default toolbar is wider than a phone's screen.
    writeFileSync(join(folder, 'gtk-3.0/gtk.css'), SMALL_TOOLBAR_CSS);
    writeFileSync(join(folder, 'gtk-3.0/settings.ini'), '[Settings]\ngtk-enable-animations=0\n');
    const port = await freePort();
    // When the test process ends in any way, `cat` ends, too, and `kill 0` stops the whole process group.
    const screen = `xvfb-run -a -s '-screen 0 ${SCREEN.width}x${SCREEN.height}x24'`;
    const areToolsInstalled = 'command -v xvfb-run && command -v WebKitWebDriver';
    const command = `${areToolsInstalled} || exit; ${screen} WebKitWebDriver --port=${port} & cat; kill 0`;
    const driverProcess = spawn('sh', ['-c', command], {
      stdio: ['pipe', 'ignore', 'ignore'],
      detached: true,
      env: { ...process.env, XDG_CONFIG_HOME: folder },
    });
    const driver = new Driver(driverProcess, `http://127.0.0.1:${port}`, folder);
    await driver.open(proxy);
    return driver;
  }

  private async open(proxy: string): Promise<void> {
    while (!(await this.send('GET', '/status').catch(() => false))) {
      if (this.process.exitCode !== null)
        throw new Error('WebKit needs: apt-get install webkit2gtk-driver xvfb');
      await sleep(100);
    }
    const capabilities = {
      alwaysMatch: {
        proxy: { proxyType: 'manual', httpProxy: proxy, noProxy: [] },
        unhandledPromptBehavior: 'dismiss',
        timeouts: { script: 60_000, pageLoad: 60_000, implicit: 0 },
      },
    };
    const { sessionId } = await this.send<{ sessionId: string }>('POST', '/session', { capabilities });
    this.session = `/session/${sessionId}`;
  }

  async send<Result>(method: 'GET' | 'POST' | 'DELETE', path: string, body: object = {}): Promise<Result> {
    const response = await fetch(this.address + this.session + path, {
      method,
      ...(method === 'POST' && { body: JSON.stringify(body) }),
    });
    const { value } = await response.json();
    if (!response.ok) throw new DriverError(value.error, value.message);
    return value;
  }

  async close(): Promise<void> {
    await Promise.race([this.send('DELETE', '').catch(() => undefined), sleep(5000)]);
    this.process.stdin?.end();
    rmSync(this.folder, { recursive: true, force: true });
  }
}
