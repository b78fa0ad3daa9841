import type { Browser } from 'playwright-core';
import { Context, type ContextOptions } from './Context';

/**
 * WebKit, the engine of Safari and of every iPhone. playwright-core brings one that few systems run, so this leads the one of
 * the system by its driver, as far as the journeys need it.
 */
export async function launchWebkit(): Promise<Browser> {
  const browser = {
    newContext: (options: ContextOptions) => Context.start(options),
    close: async () => undefined,
  };
  return browser as unknown as Browser;
}
