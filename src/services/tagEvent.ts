declare global {
  /** Sends commands to the analytics script. The host page queues them until the script has loaded. */
  var gtag: ((command: 'event', name: string) => void) | undefined;
}

/** Reports a conversion to the operator's advertising service. */
export const tagEvent = (name: string): void => globalThis.gtag?.('event', name);
