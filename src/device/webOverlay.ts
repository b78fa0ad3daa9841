interface WebOverlayPlugin {
  /** Shows a web page over a part of ours, in the pixels of the page. What it stores and sends to its like, ours hears. */
  open(place: { url: string; x: number; y: number; width: number; height: number }): Promise<void>;
  close(): Promise<void>;
}

const load = async () => {
  const { registerPlugin } = await import('@capacitor/core');
  return { plugin: registerPlugin<WebOverlayPlugin>('WebOverlay') };
};

/** What slides in has to stand first. */
const stands = (element: Element) =>
  Promise.allSettled(
    document
      .getAnimations()
      .filter(({ effect }) => effect instanceof KeyframeEffect && effect.target?.contains(element))
      .map(({ finished }) => finished),
  );

/** On phones: shows a page outside the app over an element of ours, until `signal` ends it. */
export async function showOver(element: Element, url: string, signal: AbortSignal): Promise<void> {
  const [{ plugin }] = await Promise.all([load(), stands(element)]);
  if (signal.aborted) return;
  signal.addEventListener('abort', () => void plugin.close());
  const { x, y, width, height } = element.getBoundingClientRect();
  await plugin.open({ url, x, y, width, height });
}
