import { getObserverTree } from 'mobx';
import { BaseStore } from '@/lib/BaseStore';
import { JobQueue } from '@/lib/JobQueue';
import type { ErrorValue } from './AppError';

const states = { PENDING: 'PENDING', SUCCESS: 'SUCCESS', ERROR: 'ERROR' } as const;

export const PagerStatus = { STANDARD: states, IDLEABLE: { IDLE: 'IDLE', ...states } } as const;
export type PagerStatus = (typeof PagerStatus.IDLEABLE)[keyof typeof PagerStatus.IDLEABLE];

const { IDLE, PENDING, SUCCESS, ERROR } = PagerStatus.IDLEABLE;

/** A page of items: a list, or a record whose values are the items. */
export type Page<Item> = readonly Item[] | Readonly<Record<string, Item>> | null | undefined;

/**
 * A list that loads page by page until a page is empty. The fetch function reads `current` for the number of
 * the page. Pages are requested one after another, so that they stay in order.
 */
export class Pager<Item = unknown> extends BaseStore {
  static override readonly byReference = ['queue', 'fetcher', 'callback', 'failure'];

  blocked!: boolean;
  current!: number;
  data!: Item[];
  /** Error of the last page, if it failed. */
  failure!: unknown;
  queue!: JobQueue;
  status!: PagerStatus;
  /** The list that `renew` is loading. It replaces `data` once `pages` pages have loaded. */
  private nextList!: { data: Item[]; pages: number } | undefined;

  constructor(
    readonly fetcher: () => Promise<Page<Item> | ErrorValue> | Page<Item> | ErrorValue = () => undefined,
    readonly callback: () => void = () => {},
  ) {
    super();
  }

  override factory(): void {
    this.queue = new JobQueue();
    this.blocked = false;
    this.current = 0;
    this.data = [];
    this.failure = undefined;
    this.nextList = undefined;
    this.status = IDLE;
  }

  /** Empties the list. The response of a page that is still loading is ignored. */
  override reset(): void {
    super.reset();
    this.status = PENDING;
  }

  getFirstPage(): Promise<unknown> {
    this.reset();
    return this.getNextPage();
  }

  /** Loads the list again from the first page. The old items stay visible until that page has loaded. */
  refresh(): Promise<unknown> {
    const { data } = this;
    this.reset();
    this.data = data;
    return this.getNextPage();
  }

  /**
   * Reloads all pages that were loaded, after a change of the data. The old items stay visible until all
   * pages are there, so that the scroll position is kept.
   */
  async renew(): Promise<unknown> {
    if (this.isIdle) return undefined;
    const { data, current, blocked, nextList } = this;
    const pages = nextList?.pages ?? (blocked ? Number.POSITIVE_INFINITY : current);
    this.reset();
    this.data = data;
    this.nextList = { data: [], pages };
    const { queue } = this;
    let failure: unknown;
    while (queue === this.queue && this.nextList && !failure) failure = await this.getNextPage();
    return failure;
  }

  /** Reloads the list if it is on screen; otherwise empties it, so that it loads when it is next shown. */
  markStale(): void {
    if (getObserverTree(this, 'data').observers) void this.renew();
    else super.reset();
  }

  /** Loads the next page. Resolves once no page is loading, with the error if the last one failed. */
  async getNextPage(): Promise<unknown> {
    if (this.blocked) return undefined;
    const { queue } = this;
    void queue.add(async () => {
      if (this.blocked || queue !== this.queue) return;
      await this.trackRequest('page', (async () => this.fetcher())(), this.append, this.fail);
    });
    await queue.whenIdle();
    return this.failure;
  }

  private fail(failure: unknown): void {
    this.failure = failure;
    this.status = ERROR;
  }

  private append(page: Page<Item>): void {
    const items = Object.values(page ?? {});
    const { nextList } = this;
    if (this.current === 0 && !nextList) this.data = [];
    (nextList ?? this).data.push(...items);
    if (page !== undefined) this.current += 1;
    this.blocked = items.length === 0;
    if (nextList && (this.blocked || this.current >= nextList.pages)) {
      this.data = nextList.data;
      this.nextList = undefined;
    }
    this.failure = undefined;
    this.status = SUCCESS;
    this.callback();
  }

  get isBlocked(): boolean {
    return this.blocked;
  }
  get isIdle(): boolean {
    return this.status === IDLE;
  }
  get isPending(): boolean {
    return this.status === PENDING;
  }
  get isSuccess(): boolean {
    return this.status === SUCCESS;
  }
  get isError(): boolean {
    return this.status === ERROR;
  }
  get length(): number {
    return this.data.length;
  }
}
