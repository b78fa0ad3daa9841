import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { stubView } from '@/kit/lists/testing/stubView';
import { createInstance } from '@/lib/BaseStore';
import { AppError } from '@/services/AppError';
import { Pager } from '@/services/Pager';
import { InfiniteList } from './InfiniteList';
import { List, type ListProps } from './List';
import { PagerList } from './PagerList';

const renderItem = ({ item }: { item: number }) => (
  <button key={item} type="button">
    Row {item}
  </button>
);
const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);
const shown = () => screen.queryAllByRole('button', { name: /^Row/ }).length;
const everything = () => true;
const nothing = () => false;
const rowsOnly = (element: Element) => element.classList.contains('Rows--part');

/** Lets time pass, then every load that this starts answer. */
async function wait(ms: number) {
  for (const pause of [ms, 0, 0, 0, 0]) await act(() => vi.advanceTimersByTimeAsync(pause));
}

beforeEach(async () => {
  await LanguageStore.init('en');
  vi.useFakeTimers();
});
afterEach(() => {
  vi.unstubAllGlobals();
});

/** A list whose service answers what the test says: how many more items there are, or a failure. */
function Growing({
  start = 0,
  load,
  of = InfiniteList,
}: {
  start?: number;
  load: () => unknown;
  of?: typeof List | typeof InfiniteList;
}) {
  const [count, setCount] = useState(start);
  const Component = of as unknown as typeof InfiniteList;
  return (
    <Component
      data={numbers(count)}
      renderItem={renderItem}
      renderEmpty={() => 'Nobody'}
      fallback="More to come"
      onEndReached={async () => {
        const answer = await load();
        if (typeof answer === 'number') setCount((before) => before + answer);
        return answer;
      }}
    />
  );
}

describe('List', () => {
  it('shows 25 items more after each load, however many there are', async () => {
    const scroll = stubView(rowsOnly);
    const load = vi.fn(() => 0);
    render(<Growing of={List} start={60} load={load} />);
    expect(shown()).toBe(25);
    scroll(everything);
    scroll(rowsOnly);
    await wait(0);
    expect([shown(), load.mock.calls.length]).toEqual([50, 1]);
  });

  it('loads on while its items don’t fill the window, until a load adds none', async () => {
    stubView(everything);
    const pages = [3, 3, 0, 3];
    const load = vi.fn(() => pages.shift());
    render(<Growing of={List} start={3} load={load} />);
    await wait(0);
    expect([shown(), load.mock.calls.length]).toEqual([9, 3]);
  });

  it.each<[string, Partial<ListProps<number>>, string]>([
    ['its header with the first item', { data: [1] }, 'HeaderRow 1'],
    ['no header that is switched off', { data: [1], header: false }, 'Row 1'],
    ['a header that always stands', { data: [], header: true, renderEmpty: false }, 'Header'],
    ['so many items as it may', { data: [1, 2, 3], limit: 2, header: false }, 'Row 1Row 2'],
    ['that there are none', { data: [] }, 'No results found'],
    ['what its owner says about that', { data: [], renderEmpty: () => 'Nobody' }, 'Nobody'],
    ['nothing at all', { data: [], renderEmpty: false }, ''],
  ])('shows %s', (_, props, text) => {
    const { container } = render(
      <List data={[]} renderItem={renderItem} renderHeader={() => 'Header'} {...props} />,
    );
    expect(container.textContent).toBe(text);
  });
});

describe('InfiniteList', () => {
  it('says that there is nobody only when the service has said so', async () => {
    stubView(everything);
    const { container } = render(<Growing load={() => new Promise((done) => setTimeout(done, 500, 0))} />);
    await wait(400);
    expect(container.textContent).toBe('More to come');
    await wait(100);
    expect(container.textContent).toBe('Nobody');
  });

  it.each([
    ['answers a failure', () => AppError.create()],
    ['raises', () => Promise.reject(new Error('down'))],
  ])(
    'says why items are missing when the load %s, and asks again after longer and longer pauses',
    async (_, fail) => {
      stubView(everything);
      vi.spyOn(console, 'error').mockReturnValue();
      const load = vi.fn<() => unknown>(fail);
      render(<Growing load={load} />);
      await wait(0);
      expect(screen.getByRole('alert').textContent).toContain('connection error');
      expect(screen.queryByText('Nobody')).toBeNull();

      const loads = [];
      for (const pause of [999, 1, 1999, 1]) {
        await wait(pause);
        loads.push(load.mock.calls.length);
      }
      expect(loads).toEqual([1, 2, 2, 3]);

      // The scroll that led here is over by now; a new one ends the pause.
      await wait(300);
      fireEvent.scroll(window);
      await wait(0);
      expect(load).toHaveBeenCalledTimes(4);

      load.mockReturnValueOnce(2).mockReturnValue(0);
      fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
      await wait(0);
      expect(screen.queryByRole('alert')).toBeNull();
      expect(shown()).toBe(2);
    },
  );

  it('draws of a thousand rows those near the window, and keeps the place of the others', async () => {
    const partsIn = (from: number, to: number) => (element: Element) => {
      const place = [...(element.parentElement?.children ?? [])].indexOf(element);
      return place >= from && place < to;
    };
    const scroll = stubView(partsIn(0, 2));
    const { container } = render(<InfiniteList data={numbers(1000)} renderItem={renderItem} />);
    await wait(0);
    expect(shown()).toBe(24);

    screen.getByRole('button', { name: 'Row 3' }).focus();
    scroll(partsIn(40, 42));
    expect(screen.getByRole('button', { name: 'Row 480' })).toBeTruthy();
    // What has the focus stays with the first twelve.
    expect(shown()).toBe(36);
    const heights = [...container.querySelectorAll<HTMLElement>('.Rows--part')].map(
      ({ style }) => style.height,
    );
    expect([heights[0], heights[1], heights[40]]).toEqual(['', '900px', '']);
  });
});

describe('PagerList', () => {
  it('shows a failed first page as a failure, and its items after another try', async () => {
    stubView(nothing);
    const replies: (number[] | ReturnType<typeof AppError.create>)[] = [AppError.create({}, 429), [1, 2]];
    const pager = createInstance(Pager<number>, () => replies.shift());
    render(<PagerList pager={pager} renderItem={renderItem} />);
    expect(screen.getByRole('progressbar')).toBeTruthy();

    void pager.getFirstPage();
    await wait(100);
    expect(screen.getByRole('alert').textContent).toContain('Limit for the request');
    fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
    await wait(100);
    expect(shown()).toBe(2);
  });
});
