import { settings } from '@/services/settings';
import { isNative } from './platform';

/** Browsers that block site data have no worker, or refuse to speak of it. */
const registrationOf = async (): Promise<ServiceWorkerRegistration | undefined> =>
  navigator.serviceWorker?.getRegistration().catch(() => undefined);

/** Once the page stands, a worker brings the whole app to the device; the phone's shell has the files itself. */
export async function keepAppOffline(): Promise<void> {
  if (isNative() || !import.meta.env.PROD || !navigator.serviceWorker) return;
  await navigator.serviceWorker.register(`${settings.BASENAME}/service-worker.js`);
  const { waiting, active } = await navigator.serviceWorker.ready;
  (waiting ?? active)?.postMessage({ type: 'KEEP_ALL', language: document.documentElement.lang });
}

/** Waits until the newest build is on the device as a whole. False when it doesn't get there. */
async function bringNewest(registration: ServiceWorkerRegistration): Promise<boolean> {
  await registration.update();
  const worker = registration.installing;
  if (!worker) return Boolean(registration.waiting);
  return new Promise((resolve) => {
    worker.addEventListener('statechange', () => resolve(worker.state !== 'redundant'));
  });
}

/** From now on the page comes from the server. */
const forgetPage = async () => (await caches.open('files')).delete(`${settings.BASENAME}/index.html`);

/** Loads the published build in place of the page's, however long it takes. `tell` hears which share of it is there. */
export async function takeNewBuild(tell: (share: number) => void): Promise<void> {
  const registration = await registrationOf();
  if (registration) {
    const hear = ({ data }: MessageEvent) => data?.type === 'NEW_BUILD' && tell(data.share);
    navigator.serviceWorker.addEventListener('message', hear);
    try {
      if (!(await bringNewest(registration))) await forgetPage();
    } finally {
      navigator.serviceWorker.removeEventListener('message', hear);
    }
  }
  window.location.reload();
}

/** The same at once, for a page that can't go on: what the worker hasn't brought yet comes from the server. */
export async function replacePage(): Promise<void> {
  if (await registrationOf()) await forgetPage();
  window.location.reload();
}
