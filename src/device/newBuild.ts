import { settings } from '@/services/settings';
import { pageStorage } from './pageStorage';
import { replacePage } from './serviceWorker';
import { hasUnsavedInput } from './unsavedInput';

declare global {
  /** Names the build that the page is of. The host page sets it. */
  var appBuild: string | undefined;
}

const TRIED = 'replacedByBuild';

async function publishedBuild(): Promise<string | undefined> {
  try {
    const reply = await fetch(`${settings.BASENAME}/version.json?t=${Date.now()}`);
    return (await reply.json()).build;
  } catch {
    return undefined;
  }
}

async function replaceOutdated(ask: () => void): Promise<boolean> {
  const published = await publishedBuild();
  if (!published || published === globalThis.appBuild) return false;
  if (hasUnsavedInput()) {
    ask();
    return true;
  }
  // Should the page stay old after all, it is not loaded over and over.
  if (pageStorage.get(TRIED) === published) return false;
  pageStorage.set(TRIED, published);
  await replacePage();
  return true;
}

let askPerson: () => void = () => undefined;
let replacing: Promise<boolean> | undefined;

/**
 * To be called when a file of the app can't be loaded. Where a newer build has taken its place, that build takes the
 * page's, or the person is asked first. False when the failure has another reason.
 */
export function replaceIfOutdated(): Promise<boolean> {
  replacing ??= replaceOutdated(askPerson).finally(() => {
    replacing = undefined;
  });
  return replacing;
}

/** Follows every file that is gone. `ask` offers the new build to somebody who has typed something. */
export function followNewBuilds(ask: () => void): void {
  askPerson = ask;
  window.addEventListener('vite:preloadError', () => void replaceIfOutdated());
}
