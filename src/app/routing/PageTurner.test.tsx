import { act, fireEvent, render, screen } from '@testing-library/react';
import { lazy, useEffect, useState } from 'react';
import { BrowserRouter, Link, useLocation } from 'react-router';
import { expect, it, vi } from 'vitest';
import { useUpdateHistoryEntry } from '@/kit/hooks/useUpdateHistoryEntry';
import { lazyScreen } from '@/kit/lazyScreen';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import type { RouteRow } from '@/ui/page/Feature';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PageTurner } from './PageTurner';
import { RouteSwitch } from './RouteSwitch';

useSandbox();

function Broken(): never {
  throw new Error('boom');
}

function open(rows: RouteRow[]) {
  window.history.replaceState(null, '', '/first');
  render(
    <BrowserRouter useTransitions={false}>
      <Link to="/second">go on</Link>
      <Link to="/first">go back</Link>
      <PageTurner>
        <RouteSwitch rows={rows} />
      </PageTurner>
    </BrowserRouter>,
  );
}

it('keeps the current page and shows a loading bar until the next page is loaded', async () => {
  let resolveImport: (file: { default: () => string }) => void = () => undefined;
  const Second = lazy(() => new Promise<{ default: () => string }>((resolve) => (resolveImport = resolve)));
  open([{ path: '/second', show: () => <Second /> }, { show: () => 'the first page' }]);
  fireEvent.click(screen.getByText('go on'));
  await screen.findByRole('progressbar');
  expect(screen.getByText('the first page')).toBeTruthy();
  await act(async () => resolveImport({ default: () => 'the second page' }));
  expect(await screen.findByText('the second page')).toBeTruthy();
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(screen.queryByText('the first page')).toBeNull();
});

it('redirects again after back navigation to a redirect whose target is still loading', async () => {
  const Second = lazy(() => new Promise<never>(() => undefined));
  open([
    { path: '/second', show: () => <RouterRedirect to="/third" /> },
    { path: '/third', show: () => <Second /> },
    { show: () => 'the first page' },
  ]);
  for (const _press of ['once', 'twice']) {
    fireEvent.click(screen.getByText('go on'));
    await vi.waitFor(() => expect(window.location.pathname).toBe('/third'));
  }
});

let respond: () => void;
/** Page that updates its query and redirects after a delay. */
function Undecided() {
  const writeEntry = useUpdateHistoryEntry();
  const [isOver, setOver] = useState(false);
  respond = () => {
    writeEntry(({ parameters }) => parameters.set('tab', '1'));
    setOver(true);
  };
  return isOver ? <RouterRedirect to="/third" /> : 'the first page';
}

it('ignores a redirect of the previous page while another one is loading', async () => {
  const Second = lazy(() => new Promise<never>(() => undefined));
  open([{ path: '/second', show: () => <Second /> }, { show: () => <Undecided /> }]);
  fireEvent.click(screen.getByText('go on'));
  await screen.findByRole('progressbar');
  await act(async () => respond());
  expect(window.location.pathname).toBe('/second');
});

const rowWithPixel = (path: string): RouteRow => ({ path, pixelName: 'page-view-network', show: () => path });

it.each([
  ['each page, even with the same event name', [rowWithPixel('/first'), rowWithPixel('/second')], [{}, {}]],
  ['a page only once if just its parameters change', [rowWithPixel('/:id')], [{ id: 'first' }]],
])('sends a page view for %s', async (_case, rows, views) => {
  const pageViews: unknown[] = [];
  const recordPixel = (event: Event) => pageViews.push((event as CustomEvent).detail.data);
  window.addEventListener('pixel', recordPixel);
  open(rows);
  fireEvent.click(screen.getByText('go on'));
  await vi.waitFor(() => expect(window.location.pathname).toBe('/second'));
  await vi.waitFor(() => expect(pageViews).toEqual(views));
  window.removeEventListener('pixel', recordPixel);
});

it('can leave a crashed page', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  open([{ path: '/second', show: () => <Broken /> }, { show: () => 'the first page' }]);
  fireEvent.click(screen.getByText('go on'));
  await screen.findByRole('alertdialog');
  fireEvent.click(screen.getByText('go back'));
  expect(await screen.findByText('the first page')).toBeTruthy();
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

it('reloads the page if its code failed to load', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const reload = vi.spyOn(window.location, 'reload').mockReturnValue();
  const Second = lazyScreen(async (): Promise<{ default: () => string }> => {
    throw new Error('lost');
  });
  open([{ path: '/second', show: () => <Second /> }, { show: () => 'the first page' }]);
  fireEvent.click(screen.getByText('go on'));
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }, { timeout: 4000 }));
  expect(reload).toHaveBeenCalledOnce();
});

/** Page whose links are rendered later, like the rows of a list. */
function ListPage() {
  const [ids, setIds] = useState<string[]>([]);
  useEffect(() => {
    const wait = setTimeout(() => setIds(['a', 'b']), 100);
    return () => clearTimeout(wait);
  }, []);
  return (
    <main>
      {ids.map((id) => (
        <Link key={id} id={id} to="/second">
          more
        </Link>
      ))}
    </main>
  );
}

it('restores the focus on back navigation', async () => {
  open([{ path: '/second', show: () => 'the second page' }, { show: () => <ListPage /> }]);
  const [, link] = await screen.findAllByText('more');
  link?.focus();
  fireEvent.keyDown(link as Element, { key: 'Enter' });
  fireEvent.click(link as Element);
  await screen.findByText('the second page');
  window.history.back();
  await vi.waitFor(() => expect(document.activeElement?.id).toBe('b'));
});

let mountCount = 0;
/** Shows which instance of the component it is, and the current path. */
function Counted() {
  const [count] = useState(() => {
    mountCount += 1;
    return mountCount;
  });
  return `${count} at ${useLocation().pathname}`;
}

it('mounts a new component for each page, unless their rows share a `screen`', async () => {
  open([
    { path: '/first', show: () => <Counted /> },
    { path: '/second', screen: 'two', show: () => <Counted /> },
    { path: '/third', screen: 'two', show: () => <Counted /> },
  ]);
  await screen.findByText('1 at /first');
  fireEvent.click(screen.getByText('go on'));
  await screen.findByText('2 at /second');
  act(() => {
    window.history.pushState(null, '', '/third');
    window.dispatchEvent(new PopStateEvent('popstate'));
  });
  await screen.findByText('2 at /third');
});
