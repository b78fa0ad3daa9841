interface WebOverlayPlugin {
  /**
   * Shows a web page on top of the app, at a position in CSS pixels. It shares storage and broadcast channels
   * with the app if it has the same origin.
   */
  open(options: { url: string; x: number; y: number; width: number; height: number }): Promise<void>;
  close(): Promise<void>;
}

const load = async () => {
  const { registerPlugin } = await import('@capacitor/core');
  return { plugin: registerPlugin<WebOverlayPlugin>('WebOverlay') };
};

const waitForAnimations = (element: Element) =>
  Promise.allSettled(
    document
      .getAnimations()
      .filter(({ effect }) => effect instanceof KeyframeEffect && effect.target?.contains(element))
      .map(({ finished }) => finished),
  );

/** Shows a web page on top of an element until `signal` is aborted. Only on phones. */
export async function showPageOver(element: Element, url: string, signal: AbortSignal): Promise<void> {
  const [{ plugin }] = await Promise.all([load(), waitForAnimations(element)]);
  if (signal.aborted) return;
  signal.addEventListener('abort', () => void plugin.close());
  const { x, y, width, height } = element.getBoundingClientRect();
  await plugin.open({ url, x, y, width, height });
}
