import { deleteCachedPage, getRegistration, hostPage } from './serviceWorker';

/**
 * Resolves to false unless the service worker now downloads a newer build: one that is already waiting may be
 * the build of the open page.
 */
async function downloadNewestBuild(registration: ServiceWorkerRegistration): Promise<boolean> {
  await registration.update();
  const worker = registration.installing;
  if (!worker) return false;
  return new Promise((resolve) => {
    worker.addEventListener('statechange', () => resolve(worker.state !== 'redundant'));
  });
}

/**
 * Rejects if a reload would show an error page or the current build again, which servers may return for a
 * while after a release.
 */
async function assertNewerPage(): Promise<void> {
  const response = await fetch(hostPage, { cache: 'no-store' });
  if (!response.ok || (await response.text()).includes(String(globalThis.appBuild)))
    throw new Error(`The server has no newer page, status ${response.status}`);
}

/**
 * Downloads the newest build, however long that takes, and reloads the page. `onProgress` receives values
 * from 0 to 1. Fails if the server doesn't return a newer page.
 */
export async function updateApp(onProgress: (progress: number) => void): Promise<void> {
  const registration = await getRegistration();
  const listener = ({ data }: MessageEvent) => data?.type === 'NEW_BUILD' && onProgress(data.share);
  navigator.serviceWorker?.addEventListener('message', listener);
  try {
    if (!registration || !(await downloadNewestBuild(registration))) {
      await assertNewerPage();
      if (registration) await deleteCachedPage();
    }
  } finally {
    navigator.serviceWorker?.removeEventListener('message', listener);
  }
  window.location.reload();
}
