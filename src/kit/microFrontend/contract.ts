/** How the host mounts a micro-frontend. */
export interface MountOptions {
  basename: string;
  /** Shows the screens for guests. */
  public?: boolean;
}

/** Props that the host passes when it mounts a micro-frontend, and again when one of them changes. */
export interface ParcelProps extends MountOptions {
  name: string;
  /** Navigates the host app. `replace` replaces the current history entry. */
  navigateToUrl: (url: string, options?: { replace?: boolean }) => void;
  /** Passes the token of a new session to the host. */
  onAuthSuccess: (payload: { token: string }) => void;
  /** Shows a toast in the host, for a result that arrives after the user has left the page. */
  showToast?: (text: string, subject: string, hasFailed: boolean) => void;
  lng: string | undefined;
  /** Whether the host draws the top, side and bottom bars. */
  hasFrame?: boolean;
  /**
   * Whether the page still has the path that it had when the host sent this update. If not, the user has
   * navigated on and must not be redirected.
   */
  isCurrent?: () => boolean;
}

export interface HostProps extends ParcelProps {
  /** Container element. The host uses it for this mount only. */
  domElement: HTMLElement;
}

/** Exports of a micro-frontend's module. */
export interface MicroFrontend {
  bootstrap: (options: MountOptions) => Promise<unknown>;
  mount: (props: HostProps) => Promise<unknown>;
  update: (props: HostProps) => Promise<unknown>;
  unmount: (props: HostProps) => Promise<unknown>;
}
