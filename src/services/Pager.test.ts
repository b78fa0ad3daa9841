import { describe, expect, it, vi } from 'vitest';
import { createInstance } from '@/lib/BaseStore';
import { AppError, type ErrorValue } from './AppError';
import { type Page, Pager, PagerStatus } from './Pager';

const { IDLE, PENDING, SUCCESS, ERROR } = PagerStatus.IDLEABLE;

describe('Pager', () => {
  /** A pager with the given responses by page number. Further pages are empty. */
  function createPager(responses: (Page<string> | ErrorValue)[]) {
    const pages: number[] = [];
    const added = vi.fn();
    const pager: Pager<string> = createInstance(
      Pager<string>,
      async () => {
        pages.push(pager.current);
        return responses[pager.current] ?? [];
      },
      added,
    );
    return { pager, asked: pages, added };
  }

  const allOf = (...calls: Promise<unknown>[]) => Promise.all(calls);

  it('appends the pages in order until one is empty', async () => {
    const { pager, asked, added } = createPager([['a', 'b'], { 10: 'd', 9: 'c' }, []]);
    expect([pager.status, pager.length]).toEqual([IDLE, 0]);
    await allOf(pager.getFirstPage(), pager.getNextPage(), pager.getNextPage(), pager.getNextPage());
    expect([...pager.data]).toEqual(['a', 'b', 'c', 'd']);
    expect(asked).toEqual([0, 1, 2]);
    expect(added).toHaveBeenCalledTimes(3);
    expect([pager.current, pager.isBlocked, pager.status]).toEqual([3, true, SUCCESS]);

    await pager.getNextPage();
    expect(asked).toHaveLength(3);
  });

  it('keeps its items when a page fails, and requests the same page again', async () => {
    const responses: (Page<string> | ErrorValue)[] = [['a'], AppError.create()];
    const { pager, asked } = createPager(responses);
    const failing = pager.getNextPage();
    await allOf(pager.getNextPage(), failing);
    expect([pager.status, pager.current, pager.length]).toEqual([ERROR, 1, 1]);
    expect(await failing).toBe(responses[1]);
    responses[1] = ['b'];
    const next = pager.getNextPage();
    await allOf(next);
    expect(await next).toBeUndefined();
    expect([...pager.data]).toEqual(['a', 'b']);
    expect(asked).toEqual([0, 1, 1]);
  });

  it('treats a fetch function that throws as a failed page', async () => {
    const pager = createInstance(Pager, () => Promise.reject(new Error('no storage')));
    await allOf(pager.getFirstPage());
    expect(pager.isError).toBe(true);
  });

  it('starts again from the first page', async () => {
    const { pager, asked } = createPager([['a'], []]);
    await allOf(pager.getFirstPage(), pager.getNextPage());
    expect(pager.isBlocked).toBe(true);
    const next = pager.getFirstPage();
    expect([pager.status, pager.length]).toEqual([PENDING, 0]);
    await next;
    expect([...pager.data]).toEqual(['a']);
    expect(asked).toEqual([0, 1, 0]);
  });

  it('refresh() keeps the old items until the first page has loaded', async () => {
    const responses: (Page<string> | ErrorValue)[] = [['a'], ['b'], []];
    const { pager } = createPager(responses);
    await allOf(pager.getFirstPage(), pager.getNextPage());
    responses[0] = AppError.create();
    await pager.refresh();
    expect([[...pager.data], pager.isError]).toEqual([['a', 'b'], true]);
    responses[0] = ['c'];
    const again = pager.refresh();
    expect([...pager.data]).toEqual(['a', 'b']);
    await again;
    expect([...pager.data]).toEqual(['c']);
  });

  it('renew() reloads all pages that were loaded, and replaces the items at once', async () => {
    const responses: (Page<string> | ErrorValue)[] = [['a'], ['b'], ['c']];
    const { pager, asked } = createPager(responses);
    await pager.renew();
    expect(asked).toEqual([]);
    await allOf(pager.getFirstPage(), pager.getNextPage());

    responses.unshift(['new']);
    responses[1] = AppError.create();
    await pager.renew();
    expect([[...pager.data], pager.isError]).toEqual([['a', 'b'], true]);
    responses[1] = ['a'];
    await allOf(pager.renew(), pager.renew());
    expect([[...pager.data], pager.current]).toEqual([['new', 'a'], 2]);

    // A list that was loaded to its end is reloaded to its end.
    await allOf(pager.getNextPage(), pager.getNextPage(), pager.getNextPage());
    responses.unshift(['newest']);
    await pager.renew();
    expect([[...pager.data], pager.isBlocked]).toEqual([['newest', 'new', 'a', 'b', 'c'], true]);
  });

  it('ignores the response of a page that was requested before a refresh', async () => {
    const pageResolvers: ((page: string[]) => void)[] = [];
    const pager = createInstance(
      Pager<string>,
      () => new Promise<string[]>((resolve) => void pageResolvers.push(resolve)),
    );
    const hanging = allOf(pager.getFirstPage(), pager.getNextPage());
    const refreshed = pager.getFirstPage();
    pageResolvers[1]?.(['new']);
    await refreshed;
    pageResolvers[0]?.(['old']);
    await hanging;
    expect([...pager.data]).toEqual(['new']);
    expect([pageResolvers.length, pager.current, pager.status]).toEqual([2, 1, SUCCESS]);
    pager.reset();
    expect([pager.length, pager.status]).toEqual([0, PENDING]);
  });

  it('stops, without counting a page, if the fetch function returns undefined', async () => {
    const pager = createInstance(Pager);
    await allOf(pager.getNextPage());
    expect([pager.current, pager.isBlocked, pager.isSuccess]).toEqual([0, true, true]);
  });
});
