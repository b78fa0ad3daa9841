/** Where a micro-frontend stands. */
export interface Place {
  /** The path below which its own router works. */
  basename: string;
  /** Guests see the public network. */
  public?: boolean;
}

/** What the host says to a micro-frontend at its mount, and again when something of it changes. */
export interface ParcelProps extends Place {
  name: string;
  /** Goes to an address of the host. With `replace` the way back doesn't lead to the page that is left. */
  navigateToUrl: (address: string, options?: { replace?: boolean }) => void;
  /** Hands a fresh sign-in to the host. */
  onAuthSuccess: (payload: { token: string }) => void;
  /** Shows a toast of the host, for a result that arrives after the user has left its page. */
  showToast?: (text: string, about: string, hasFailed: boolean) => void;
  /** The language on screen. */
  lng: string | undefined;
  /** The host draws the bars around the page: top, side and bottom. */
  hasFrame?: boolean;
  /** Whether the page is still at the address for which the host speaks: whoever has gone on is led nowhere else. */
  isThere?: () => boolean;
}

export interface HostProps extends ParcelProps {
  /** The element that is its own for the time of this mount. */
  domElement: HTMLElement;
}

/** What the module of a micro-frontend exports. */
export interface MicroFrontend {
  bootstrap: (place: Place) => Promise<unknown>;
  mount: (props: HostProps) => Promise<unknown>;
  update: (props: HostProps) => Promise<unknown>;
  unmount: (props: HostProps) => Promise<unknown>;
}
