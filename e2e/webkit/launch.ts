import type { Browser } from 'playwright-core';
import { Context, type ContextOptions } from './Context';

/**
 * Starts WebKit, the engine of Safari and all iPhone browsers. Playwright's own build runs on few Linux
 * distributions, so this implements the parts of its API that the tests use, with the system's WebKit and its
 * driver.
 */
export async function launchWebkit(): Promise<Browser> {
  const browser = {
    newContext: (options: ContextOptions) => Context.start(options),
    close: async () => undefined,
  };
  return browser as unknown as Browser;
}
