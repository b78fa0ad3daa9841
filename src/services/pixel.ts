interface PixelDetail {
  pixelName: string;
  data?: unknown;
}

type PixelEvent = CustomEvent<PixelDetail>;

/** Reports an analytics event. The host page passes its name on; `data` stays in the page. */
export function dispatchPixel(pixelName: string, data?: unknown): void {
  window.dispatchEvent(new CustomEvent<PixelDetail>('pixel', { detail: { pixelName, data } }));
}

/** Offered to features: calls back at every event of one name, for as long as the page lives. */
export function listenPixel(pixelName: string, callback: (event: PixelEvent) => void): void {
  window.addEventListener('pixel', (event) => {
    if ((event as PixelEvent).detail.pixelName === pixelName) callback(event as PixelEvent);
  });
}

window.addEventListener('pixel', (event) => {
  const { pixelName, data } = (event as PixelEvent).detail;
  console.info(`pixel ${pixelName}`, data);
});
