export interface Fault {
  /** With the service's prefix, such as "/mv-ums/ums/getUserInfo"; a "*" at its end stands for whatever follows. */
  path: string;
  /** Any method when left out. */
  method?: string;
  status?: number;
  body?: unknown;
  /** Milliseconds before the answer. */
  delay?: number;
  /** Breaks the connection instead of answering. */
  drop?: boolean;
  /** Does what was asked, then breaks the connection: the answer gets lost. */
  lose?: boolean;
  /**
   * Does what was asked, then answers the same request once more: so it goes when a kept connection breaks and the browser
   * sends again by itself.
   */
  twice?: boolean;
  /** It has met a reading that the app is about to repeat. */
  isToRepeat?: boolean;
  /** How many requests it still meets. */
  times: number;
}

export interface ReceivedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  at: number;
  /** Missing while the answer is on its way. */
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

/** What the app has told a service outside Mivelo, such as the one that records sessions. */
export interface Told {
  service: string;
  command: string;
  data: unknown;
  at: number;
}

export const controlSeeds = () => ({
  /** The last number that a new record got. */
  lastId: 1_000_000,
  /** Pictures that people sent, by where the image service serves them. */
  uploads: {} as Record<string, { type: string; bytes: Uint8Array<ArrayBuffer> }>,
  faults: [] as Fault[],
  requests: [] as ReceivedRequest[],
  /** Newest first. */
  outbox: [] as OutboxEntry[],
  /** What outside services were told, newest first. */
  told: [] as Told[],
  /** Addresses that were asked for but that no service answers. */
  missing: [] as string[],
});
