/** What the host hands to a mounted micro-frontend. */
export interface HostProps {
  /** The element that is its own for the time of this mount. */
  domElement: HTMLElement;
  name: string;
  /** Goes to an address of the host. */
  navigateToUrl: (address: string) => void;
  /** Hands a fresh sign-in to the host. */
  onAuthSuccess: (payload: { token: string }) => void;
  /** The path below which its own router works. */
  basename: string;
  /** The language on screen. */
  lng: string | undefined;
  [extra: string]: unknown;
}

/** What the module of a micro-frontend exports. */
export interface MicroFrontend {
  bootstrap: () => Promise<unknown>;
  mount: (props: HostProps) => Promise<unknown>;
  update: (props: HostProps) => Promise<unknown>;
  unmount: (props: HostProps) => Promise<unknown>;
}
