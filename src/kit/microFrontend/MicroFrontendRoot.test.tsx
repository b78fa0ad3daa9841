import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Fragment } from 'react';
import { Link } from 'react-router';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useTranslation } from '@/lib/translation/useTranslation';
import { withResolvers } from '@/lib/withResolvers';
import { lazyScreen } from '../lazyScreen';
import { TitledPage } from '../page/TitledPage';
import type { HostProps } from './contract';
import { useMicroFrontend } from './MicroFrontendContext';
import { MicroFrontendRoot } from './MicroFrontendRoot';
import { MicroFrontendTexts } from './MicroFrontendTexts';
import { useScreenParams } from './ScreenParams';

const STORAGE_KEY = '__MF_TEST_Custom_Props';
const host: HostProps = {
  name: '@mivelo/mf-test',
  basename: '/v2',
  lng: 'en',
  domElement: document.body,
  navigateToUrl: () => undefined,
  onAuthSuccess: () => undefined,
};

const textFile = (hello: string) => vi.fn(async () => ({ default: { hello } }));
const files = { en: textFile('Hello'), es: textFile('Hola'), it: textFile('Ciao') };
let texts: MicroFrontendTexts;

function Greeting() {
  const { setError } = useMicroFrontend();
  return (
    <>
      <p>{useTranslation().t('hello')}</p>
      <Link to="/broken">go</Link>
      <Link to="/slow">slow</Link>
      <button type="button" onClick={() => setError('No luck')}>
        fail
      </button>
    </>
  );
}

function Broken(): never {
  throw new Error('broken');
}

function Order() {
  const { id } = useScreenParams();
  return id === '1' ? <Broken /> : <p>order {id}</p>;
}

const OrderPage = () => (
  <TitledPage title="Order" fallback={null}>
    <Order />
  </TitledPage>
);

const slowCode = withResolvers<{ default: () => string }>();

const rows = [
  { path: '/slow', Screen: lazyScreen(() => slowCode.promise) },
  { path: '/order/:id', Screen: OrderPage },
  { path: '/broken', Screen: Broken },
  { path: '/group/:id', exact: true, Screen: () => <p>group {useScreenParams().id}</p> },
  { path: '/', exact: true, Screen: Greeting },
];

const root = (changes: Partial<HostProps> = {}) => (
  <MicroFrontendRoot host={{ ...host, ...changes }} texts={texts} rows={rows} Frame={Fragment} />
);

beforeEach(async () => {
  texts = new MicroFrontendTexts(files);
  await texts.show('en');
  window.history.replaceState(null, '', '/v2/');
});

afterEach(() => {
  localStorage.clear();
});

it('uses the language of the host, and follows changes by other micro-frontends', async () => {
  const listener = vi.fn();
  window.addEventListener('change-locale', (event) => listener((event as CustomEvent).detail), {
    once: true,
  });
  const { rerender } = render(root({ lng: 'ca' }));
  await screen.findByText('Hola');
  expect(listener).toHaveBeenCalledWith('es');
  expect(files.it).not.toHaveBeenCalled();
  rerender(root({ lng: 'it' }));
  await screen.findByText('Ciao');
  act(() => void window.dispatchEvent(new CustomEvent('change-locale', { detail: 'en' })));
  await screen.findByText('Hello');
});

it('follows the host to another path, and notifies it of its own navigation', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  const { rerender } = render(root());
  const listener = vi.fn();
  window.addEventListener('popstate', () => listener(window.location.pathname), { once: true });
  act(() => screen.getByText('go').click());
  expect(listener).toHaveBeenCalledWith('/v2/broken');
  screen.getByRole('button', { name: 'Reload the page' });

  window.history.pushState(null, '', '/v2/');
  rerender(root());
  screen.getByText('Hello');
});

it('shows that a page is loading while the previous one stays, until the user goes elsewhere or it is there', async () => {
  const { container } = render(root());
  const isWaiting = () => container.querySelector('[aria-busy]') !== null;
  act(() => screen.getByText('slow').click());
  expect(isWaiting()).toBe(true);
  screen.getByText('Hello');
  act(() => {
    window.history.replaceState(null, '', '/v2/');
    window.dispatchEvent(new PopStateEvent('popstate'));
  });
  expect(isWaiting()).toBe(false);
  act(() => screen.getByText('slow').click());
  expect(isWaiting()).toBe(true);
  slowCode.resolve({ default: () => 'Here' });
  await screen.findByText('Here');
  expect(isWaiting()).toBe(false);
});

it('shows another order after the page of one has crashed', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  window.history.replaceState(null, '', '/v2/order/1');
  const { rerender } = render(root({ hasFrame: true }));
  screen.getByRole('button', { name: 'Reload the page' });
  window.history.pushState(null, '', '/v2/order/2');
  rerender(root({ hasFrame: true }));
  screen.getByText('order 2');
});

it('redirects to the home page if neither the micro-frontend nor the host has a screen for the path', async () => {
  const { rerender } = render(root());
  const currentPath = () => window.location.pathname;
  act(() => window.history.pushState(null, '', '/v2/group/7'));
  rerender(root());
  screen.getByText('group 7');
  // Back navigation leads to a page of the host, which may load slowly.
  act(() => {
    window.history.replaceState(null, '', '/wallet');
    window.dispatchEvent(new PopStateEvent('popstate'));
  });
  screen.getByText('group 7');
  expect(currentPath()).toBe('/wallet');
  // This update by the host belongs to the previous page.
  rerender(root({ isCurrent: () => false }));
  expect(currentPath()).toBe('/wallet');

  window.history.replaceState(null, '', '/v2/group/7/unbuilt');
  rerender(root());
  await waitFor(() => expect(currentPath()).toBe('/'));
});

it('prefers props from the local storage to those of the host, unless they are invalid', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  localStorage.setItem(STORAGE_KEY, '{"basename":"/x"}');
  window.history.replaceState(null, '', '/x');
  const { rerender } = render(root());
  screen.getByText('Hello');
  expect(warn).not.toHaveBeenCalled();
  for (const text of ['{"basename":', '["/x"]', 'null']) {
    localStorage.setItem(STORAGE_KEY, text);
    rerender(root({ basename: '/x' }));
    screen.getByText('Hello');
    expect(warn).toHaveBeenCalledWith(expect.stringContaining(STORAGE_KEY));
    warn.mockClear();
  }
});

it('shows an error for five seconds after it last occurred, or until a click', () => {
  vi.useFakeTimers();
  render(root());
  const wait = (ms: number) => act(() => vi.advanceTimersByTime(ms));
  act(() => screen.getByText('fail').click());
  wait(4000);
  act(() => screen.getByText('fail').click());
  wait(4000);
  screen.getByText('No luck');
  wait(1000);
  expect(screen.queryByText('No luck')).toBeNull();

  act(() => screen.getByText('fail').click());
  fireEvent.pointerDown(screen.getByText('go'));
  expect(screen.queryByText('No luck')).toBeNull();
});
