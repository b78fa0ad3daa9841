export interface Fault {
  /**
   * Path with the service's prefix, such as "/mv-ums/ums/getUserInfo". A "*" at the end matches any
   * continuation.
   */
  path: string;
  /** Matches all methods if omitted. */
  method?: string;
  status?: number;
  body?: unknown;
  /** Delay of the response, in ms. */
  delay?: number;
  /** Breaks the connection without processing the request. */
  drop?: boolean;
  /** Processes the request, then breaks the connection, so that the response is lost. */
  lose?: boolean;
  /**
   * Processes the request twice and returns the second response. In reality, this happens when a keep-alive
   * connection breaks and the browser retries the request by itself.
   */
  twice?: boolean;
  /** The app will retry the GET request that just failed. The retry fails too, and both count as one. */
  isToRepeat?: boolean;
  /** Number of requests that the fault will still affect. */
  times: number;
}

export interface ReceivedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  at: number;
  /** Undefined while the request is in flight. */
  status?: number;
}

export interface OutboxEntry {
  to: string;
  kind: 'mail' | 'sms';
  subject: string;
  text: string;
  link?: string;
  code?: string;
  at: number;
}

export interface ThirdPartyCall {
  service: string;
  command: string;
  data: unknown;
  at: number;
}

export const controlSeeds = () => ({
  lastId: 1_000_000,
  /** Uploaded pictures, by their path on the image service. */
  uploads: {} as Record<string, { type: string; bytes: Uint8Array<ArrayBuffer> }>,
  faults: [] as Fault[],
  requests: [] as ReceivedRequest[],
  /** Newest first. */
  outbox: [] as OutboxEntry[],
  /** Newest first. */
  told: [] as ThirdPartyCall[],
  /** Requests without an endpoint, as method and path. */
  missing: [] as string[],
});
