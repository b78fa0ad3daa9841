import { act, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import { advanceTime, droppedEvents, press, receivedEvents } from '../overlays/testing/press';
import { guardRemovedRows } from './guardRemovedRows';
import { InfiniteList } from './InfiniteList';
import { stubView } from './testing/stubView';

function People() {
  const [names, setNames] = useState([...'abcdefghijklmnop']);
  const removePerson = (name: string) => setNames((all) => all.filter((one) => one !== name));
  return (
    <main>
      <section>
        <InfiniteList
          data={names}
          renderItem={({ item }) => (
            <article key={item}>
              <button type="button" onClick={() => removePerson(item)}>
                {item}
              </button>
            </article>
          )}
          renderEmpty={() => <p>Nobody</p>}
        />
      </section>
      <button type="button">Below</button>
    </main>
  );
}

it.each([
  ['a', 'b'],
  ['l', 'm'],
  ['p', 'Below'],
])(
  'ignores clicks on rows that have just moved because row "%s" was removed',
  async (removedRow, nextRow) => {
    vi.useFakeTimers({ now: Date.now() });
    const stopGuard = guardRemovedRows();
    render(<People />);
    advanceTime(5000);
    const tap = (name: string, y = 100) => act(async () => press(screen.getByText(name), y));
    expect(await tap(removedRow)).toEqual(receivedEvents);
    expect(screen.queryByText(removedRow)).toBeNull();
    advanceTime(200);
    expect(await tap(nextRow)).toEqual(droppedEvents);
    expect(await tap('h', 300)).toEqual(removedRow < 'h' ? droppedEvents : receivedEvents);
    advanceTime(500);
    expect(await tap(nextRow)).toEqual(receivedEvents);
    stopGuard();
    vi.useRealTimers();
  },
);

it.each([
  ['a', 'b'],
  ['l', 'm'],
  ['p', 'o'],
])('moves the focus from the removed row "%s" to "%s"', async (removedRow, focusedRow) => {
  const stopGuard = guardRemovedRows();
  render(<People />);
  const clickRow = async (name: string) => {
    const button = screen.getByText(name);
    button.focus();
    await act(async () => button.click());
  };
  await clickRow(removedRow);
  expect(document.activeElement?.textContent).toBe(focusedRow);
  for (const { textContent } of screen.getAllByRole('article')) await clickRow(textContent);
  expect(document.activeElement?.textContent).toBe('Nobody');
  stopGuard();
});

it('accepts clicks when clicked rows far from the viewport are unmounted, as that moves nothing', async () => {
  vi.useFakeTimers({ now: Date.now() });
  const scroll = stubView(() => true);
  const stopGuard = guardRemovedRows();
  const rows = Array.from({ length: 60 }, (_, index) => `Row ${index}`);
  render(
    <main>
      <InfiniteList
        data={rows}
        renderItem={({ item }) => (
          <button key={item} type="button">
            {item}
          </button>
        )}
      />
    </main>,
  );
  await act(async () => advanceTime(5000));
  expect(press(screen.getByText('Row 1'), 100)).toEqual(receivedEvents);
  await act(async () => scroll((part) => part !== document.querySelector('.InfiniteList--part')));
  expect(screen.queryByText('Row 1')).toBeNull();
  advanceTime(200);
  expect(press(screen.getByText('Row 30'), 300)).toEqual(receivedEvents);
  stopGuard();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

it('accepts clicks on other rows when a clicked button is replaced, also after a row was removed', async () => {
  vi.useFakeTimers({ now: Date.now() });
  const stopGuard = guardRemovedRows();
  const rows = (names: string, invited = '') => (
    <main>
      {[...names].map((name) => (
        <article key={name}>{name === invited ? 'Invited' : <button type="button">{name}</button>}</article>
      ))}
    </main>
  );
  const { rerender } = render(rows('abc'));
  advanceTime(5000);
  press(screen.getByText('a'), 100);
  await act(async () => rerender(rows('bc')));
  advanceTime(1000);
  press(screen.getByText('b'), 100);
  await act(async () => rerender(rows('bc', 'b')));
  expect(press(screen.getByText('c'), 300)).toEqual(receivedEvents);
  stopGuard();
  vi.useRealTimers();
});

it('keeps the next row in the tab order when it is a button itself', async () => {
  const rows = (names: string) => (
    <main>
      <section>
        {[...names].map((name) => (
          <button key={name} type="button">
            {name}
          </button>
        ))}
      </section>
    </main>
  );
  const stopGuard = guardRemovedRows();
  const { rerender } = render(rows('ab'));
  const button = screen.getByText('a');
  button.focus();
  button.click();
  await act(async () => rerender(rows('b')));
  expect(document.activeElement?.textContent).toBe('b');
  expect(screen.getByText('b').tabIndex).toBe(0);
  stopGuard();
});
