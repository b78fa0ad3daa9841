import { settings } from '@/services/settings';

const LOAD_COUNT = 5;
const SLOW_MS = 800;
const TIMEOUT_MS = 3 * SLOW_MS;

function timeOneLoad(image: HTMLImageElement): Promise<number> {
  return new Promise((resolve, reject) => {
    const start = Date.now();
    image.onload = () => resolve(Date.now() - start);
    image.onerror = reject;
    image.src = `${settings.PROBE_IMAGE}?t=${start}`;
  });
}

/**
 * Measures the load time of a tiny image several times in a row. Returns true if the average is too high, or
 * if the first load fails or times out, and undefined if a later load fails or no image is configured.
 */
export async function isConnectionSlow(): Promise<boolean | undefined> {
  if (!settings.PROBE_IMAGE) return undefined;
  const image = new Image();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<number>((resolve) => {
    timer = setTimeout(() => resolve(TIMEOUT_MS + 1), TIMEOUT_MS);
  });
  const firstLoadTime = await Promise.race([timeOneLoad(image).catch(() => TIMEOUT_MS + 1), timeout]);
  clearTimeout(timer);
  if (firstLoadTime > TIMEOUT_MS) return true;

  let total = firstLoadTime;
  for (let load = 1; load < LOAD_COUNT; load += 1) {
    const elapsed = await timeOneLoad(image).catch(() => undefined);
    if (elapsed === undefined) return undefined;
    total += elapsed;
  }
  return total / LOAD_COUNT > SLOW_MS;
}
