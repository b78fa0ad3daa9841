type Channel = Pick<BroadcastChannel, 'postMessage' | 'close' | 'onmessage'>;

/** Channel for messages between tabs. Does nothing if the browser blocks site data. */
export function tabChannel(name: string): Channel {
  try {
    return new BroadcastChannel(name);
  } catch {
    return { postMessage: () => undefined, close: () => undefined, onmessage: null };
  }
}
