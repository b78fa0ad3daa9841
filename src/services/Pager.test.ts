import { beforeEach, describe, expect, it, vi } from 'vitest';
import { createInstance } from '@/lib/BaseStore';
import { AppError, type ErrorValue } from './AppError';
import { type Page, Pager, PagerStatus } from './Pager';

const { IDLE, PENDING, SUCCESS, ERROR } = PagerStatus.IDLEABLE;

describe('Pager', () => {
  beforeEach(() => void vi.useFakeTimers());

  /** A pager over replies given by page number; a page without one ends the list. */
  function pagerOf(replies: (Page<string> | ErrorValue)[]) {
    const asked: number[] = [];
    const added = vi.fn();
    const pager: Pager<string> = createInstance(
      Pager<string>,
      async () => {
        asked.push(pager.current);
        return replies[pager.current] ?? [];
      },
      added,
    );
    return { pager, asked, added };
  }

  async function settle(...calls: Promise<unknown>[]) {
    await vi.advanceTimersByTimeAsync(100);
    await Promise.all(calls);
  }

  it('appends page after page, in order, until an empty one', async () => {
    const { pager, asked, added } = pagerOf([['a', 'b'], { 10: 'd', 9: 'c' }, []]);
    expect([pager.status, pager.length]).toEqual([IDLE, 0]);
    await settle(pager.getFirstPage(), pager.getNextPage(), pager.getNextPage(), pager.getNextPage());
    expect([...pager.data]).toEqual(['a', 'b', 'c', 'd']);
    expect(asked).toEqual([0, 1, 2]);
    expect(added).toHaveBeenCalledTimes(3);
    expect([pager.current, pager.isBlocked, pager.status]).toEqual([3, true, SUCCESS]);

    await pager.getNextPage();
    expect(asked).toHaveLength(3);
  });

  it('keeps its items when a page fails, and asks for the same page again', async () => {
    const replies: (Page<string> | ErrorValue)[] = [['a'], AppError.create()];
    const { pager, asked } = pagerOf(replies);
    const failing = pager.getNextPage();
    await settle(pager.getNextPage(), failing);
    expect([pager.status, pager.current, pager.length]).toEqual([ERROR, 1, 1]);
    expect(await failing).toBe(replies[1]);
    replies[1] = ['b'];
    const next = pager.getNextPage();
    await settle(next);
    expect(await next).toBeUndefined();
    expect([...pager.data]).toEqual(['a', 'b']);
    expect(asked).toEqual([0, 1, 1]);
  });

  it('counts a fetch function that raises as a failed page', async () => {
    const pager = createInstance(Pager, () => Promise.reject(new Error('no storage')));
    await settle(pager.getFirstPage());
    expect(pager.isError).toBe(true);
  });

  it('starts again from the first page, after the page that is under way', async () => {
    const { pager, asked } = pagerOf([['a'], []]);
    await settle(pager.getFirstPage(), pager.getNextPage());
    expect(pager.isBlocked).toBe(true);
    const next = pager.getFirstPage();
    expect([pager.status, pager.length]).toEqual([PENDING, 0]);
    await settle(next, pager.getFirstPage());
    expect([...pager.data]).toEqual(['a']);
    expect(asked).toEqual([0, 1, 0, 0]);
  });

  it('ends on a fetch function that has nothing to say, without counting a page', async () => {
    const pager = createInstance(Pager);
    await settle(pager.getNextPage());
    expect([pager.current, pager.isBlocked, pager.isSuccess]).toEqual([0, true, true]);
  });
});
