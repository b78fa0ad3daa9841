declare global {
  /** The host page's way to the site tag. What it is told before the script is there waits in the data layer. */
  var gtag: ((command: 'event', name: string) => void) | undefined;
}

/** Reports that somebody has become a customer, which the operator's advertising counts. */
export const tagEvent = (name: string): void => globalThis.gtag?.('event', name);
