import { inTime } from '@/lib/inTime';
import { isNative } from './platform';

const TAKE_OVER_LIMIT_MS = 5000;

/** Browsers get the worker once the page has loaded; the native shell brings the app's files itself. */
export function registerServiceWorker(): void {
  if (isNative() || !import.meta.env.PROD || !('serviceWorker' in navigator)) return;
  window.addEventListener('load', () => {
    navigator.serviceWorker
      .register('/service-worker.js')
      .catch((error) => console.warn('No offline copy', error));
  });
}

/** The installed worker answers a reload with the old page, so the new one has to take over before it. */
async function letNewVersionTakeOver(): Promise<void> {
  const registration = await navigator.serviceWorker?.getRegistration();
  if (!registration) return;
  await registration.update();
  const next = registration.waiting ?? registration.installing;
  if (!next) return;
  const takenOver = new Promise((done) =>
    navigator.serviceWorker.addEventListener('controllerchange', done, { once: true }),
  );
  const askToTakeOver = () => next.state === 'installed' && next.postMessage({ type: 'SKIP_WAITING' });
  next.addEventListener('statechange', askToTakeOver);
  askToTakeOver();
  await takenOver;
}

/** Loads the newest published version of the app. */
export async function reloadToNewVersion(): Promise<void> {
  const takeOver = letNewVersionTakeOver().catch((error) =>
    console.warn('No new version to take over', error),
  );
  await inTime(takeOver, TAKE_OVER_LIMIT_MS);
  window.location.reload();
}
