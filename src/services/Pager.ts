import { getObserverTree } from 'mobx';
import { BaseStore } from '@/lib/BaseStore';
import { JobQueue } from '@/lib/JobQueue';
import type { ErrorValue } from './AppError';

const states = { PENDING: 'PENDING', SUCCESS: 'SUCCESS', ERROR: 'ERROR' } as const;

export const PagerStatus = { STANDARD: states, IDLEABLE: { IDLE: 'IDLE', ...states } } as const;
export type PagerStatus = (typeof PagerStatus.IDLEABLE)[keyof typeof PagerStatus.IDLEABLE];

const { IDLE, PENDING, SUCCESS, ERROR } = PagerStatus.IDLEABLE;

/** A page of items: a list, or a record that holds them under its keys. */
export type Page<Item> = readonly Item[] | Readonly<Record<string, Item>> | null | undefined;

/**
 * A list that grows page by page until an empty page ends it. Its fetch function reads `current` for the page to ask
 * for. Pages are fetched one after another, so they always stand in order.
 */
export class Pager<Item = unknown> extends BaseStore {
  static override readonly byReference = ['queue', 'fetcher', 'callback', 'failure'];

  blocked!: boolean;
  current!: number;
  data!: Item[];
  /** Why the last page could not be fetched. */
  failure!: unknown;
  queue!: JobQueue;
  status!: PagerStatus;
  /** The new list, while the former one stands until that has as many pages. */
  private coming!: { data: Item[]; pages: number } | undefined;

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
    this.coming = undefined;
    this.status = IDLE;
  }

  /** Empties the list at once. A page that is still on its way belongs to the former one. */
  override reset(): void {
    super.reset();
    this.status = PENDING;
  }

  getFirstPage(): Promise<unknown> {
    this.reset();
    return this.getNextPage();
  }

  /** Starts anew as well, but what is there stays on screen until the first page takes its place. */
  refresh(): Promise<unknown> {
    const { data } = this;
    this.reset();
    this.data = data;
    return this.getNextPage();
  }

  /**
   * For news about what it lists. The new list takes the place of the former one once it goes as far, so nobody who has
   * scrolled on is thrown back, and one that was whole stays so.
   */
  async renew(): Promise<unknown> {
    if (this.isIdle) return undefined;
    const { data, current, blocked, coming } = this;
    const pages = coming?.pages ?? (blocked ? Number.POSITIVE_INFINITY : current);
    this.reset();
    this.data = data;
    this.coming = { data: [], pages };
    const { queue } = this;
    let failure: unknown;
    while (queue === this.queue && this.coming && !failure) failure = await this.getNextPage();
    return failure;
  }

  /** After a change to what it lists: whoever looks at it keeps it until the new one is there, nobody else sees it again. */
  markStale(): void {
    if (getObserverTree(this, 'data').observers) void this.renew();
    else super.reset();
  }

  /** Settles when no page is on its way, and answers the failure when one could not be fetched. */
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
    const { coming } = this;
    if (this.current === 0 && !coming) this.data = [];
    (coming ?? this).data.push(...items);
    if (page !== undefined) this.current += 1;
    this.blocked = items.length === 0;
    if (coming && (this.blocked || this.current >= coming.pages)) {
      this.data = coming.data;
      this.coming = undefined;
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
