import { type Browser, type BrowserContextOptions, chromium, firefox, type Page } from 'playwright-core';
import { findBrowser } from '../scripts/prepare.mjs';

interface Options {
  /** As people have it: a page opens no window but in a press. */
  blocksPopups: boolean;
}

/** What the tool's own browser object knows, and this one hides. */
interface Hidden {
  _connection: { toImpl: (browser: Browser) => { _browserSession: Session } };
}
interface Session {
  send: (command: string, parameters: unknown) => Promise<unknown>;
}

/** The tool sets colours and movement for each window, which Firefox refuses. It has heard of them when it started. */
function withoutMediaFeatures(browser: Browser): Browser {
  const session = (browser as unknown as Hidden)._connection.toImpl(browser)._browserSession;
  const send = session.send.bind(session);
  session.send = async (command, parameters) =>
    command === 'emulation.setMediaFeaturesOverride' ? {} : send(command, parameters);
  return browser;
}

const engines = {
  chromium: ({ blocksPopups }: Options) =>
    chromium.launch({
      executablePath: findBrowser({ isWhole: blocksPopups }),
      ignoreDefaultArgs: blocksPopups ? ['--disable-popup-blocking'] : [],
    }),
  firefox: async ({ blocksPopups }: Options) =>
    withoutMediaFeatures(
      await firefox.launch({
        channel: 'moz-firefox',
        executablePath: process.env.FIREFOX || '/usr/bin/firefox-esr',
        firefoxUserPrefs: { 'dom.disable_open_during_load': blocksPopups, 'ui.prefersReducedMotion': 1 },
      }),
    ),
};

/** What the journeys run in: the variable ENGINE names another. */
export const engine = (process.env.ENGINE || 'chromium') as keyof typeof engines;

/** Nobody waits for what moves. */
export const atRest: BrowserContextOptions = engine === 'firefox' ? {} : { reducedMotion: 'reduce' };

export function launchBrowser(options: Options): Promise<Browser> {
  if (!(engine in engines)) throw new Error(`ENGINE is one of ${Object.keys(engines).join(', ')}`);
  return engines[engine](options);
}

/**
 * Where a page is. Not every engine tells by itself. Chromium does, and takes a question to the page for a press, after which
 * windows may open.
 */
export async function addressOf(page: Page): Promise<string> {
  if (engine === 'chromium') return page.url();
  const ask = () => page.evaluate(() => location.href);
  // A document that is just going doesn't answer.
  return ask().catch(ask);
}
