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
  /** It is to be loaded anew when it is next opened. */
  isStale!: boolean;
  /** The new list, while the former one stands until that is whole. */
  private coming!: Item[] | undefined;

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
    this.isStale = false;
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

  /** The same for a list that has to stay whole, if it is: the new one takes its place once it is there to its end. */
  async refreshWhole(): Promise<unknown> {
    if (!this.blocked && !this.coming) return this.refresh();
    const { data } = this;
    this.reset();
    this.data = data;
    this.coming = [];
    let failure: unknown;
    while (!this.blocked && !failure) failure = await this.getNextPage();
    return failure;
  }

  /** For news about what it lists. Somebody who has scrolled on isn't thrown back: such a list waits until it is opened. */
  async renew(): Promise<unknown> {
    if (this.isIdle) return undefined;
    if (this.current - Number(this.isBlocked) <= 1) return this.refresh();
    this.markStale();
    return undefined;
  }

  /** After a change to what it lists: whoever looks at it keeps it until the new one is there, nobody else sees it again. */
  makeOld(): void {
    if (getObserverTree(this, 'data').observers) void this.renew();
    else super.reset();
  }

  private markStale() {
    this.isStale = true;
  }

  /** Settles when no page is on its way, and answers the failure when one could not be fetched. */
  async getNextPage(): Promise<unknown> {
    if (this.blocked) return undefined;
    const { queue } = this;
    void queue.add(async () => {
      if (this.blocked || queue !== this.queue) return;
      await this.ask('page', (async () => this.fetcher())(), this.append, this.fail);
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
    if (this.current === 0 && !this.coming) this.data = [];
    (this.coming ?? this.data).push(...items);
    if (page !== undefined) this.current += 1;
    this.blocked = items.length === 0;
    if (this.blocked && this.coming) {
      this.data = this.coming;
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
