interface PixelDetail {
  pixelName: string;
  data?: unknown;
}

type PixelEvent = CustomEvent<PixelDetail>;

/** Reports an analytics event. The host page only forwards the event's name; `data` stays in the page. */
export function dispatchPixel(pixelName: string, data?: unknown): void {
  window.dispatchEvent(new CustomEvent<PixelDetail>('pixel', { detail: { pixelName, data } }));
}

/** Public API for features: calls back on every event with this name. There is no way to unsubscribe. */
export function listenPixel(pixelName: string, callback: (event: PixelEvent) => void): void {
  window.addEventListener('pixel', (event) => {
    if ((event as PixelEvent).detail.pixelName === pixelName) callback(event as PixelEvent);
  });
}

window.addEventListener('pixel', (event) => {
  const { pixelName, data } = (event as PixelEvent).detail;
  console.info(`pixel ${pixelName}`, data);
});
