type Channel = Pick<BroadcastChannel, 'postMessage' | 'close' | 'onmessage'>;

/** What the tabs of a browser tell each other. In one that keeps nothing for a site no tab hears of another. */
export function tabChannel(name: string): Channel {
  try {
    return new BroadcastChannel(name);
  } catch {
    return { postMessage: () => undefined, close: () => undefined, onmessage: null };
  }
}
