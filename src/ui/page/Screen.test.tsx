import { fireEvent, render, screen } from '@testing-library/react';
import { BrowserRouter } from 'react-router';
import { afterEach, beforeAll, describe, expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { setPageRows } from '@/stores/pages';
import { setScreenWidth } from '../../../sandbox/testing/setScreenWidth';
import { Screen, type ScreenProps } from './Screen';

beforeAll(async () => {
  setPageRows([{ path: '/account/wallet', title: 'NewHeader.account.wallet' }]);
  await LanguageStore.init('en');
});
afterEach(() => setScreenWidth(1024));

function open(props: ScreenProps, path = '/account/wallet') {
  window.history.replaceState(null, '', path);
  render(
    <BrowserRouter>
      <Screen {...props}>€ 25.00</Screen>
    </BrowserRouter>,
  );
}

const heading = () => screen.getByRole('heading', { level: 1 }).textContent;

describe.each([390, 1280])('Screen at %i px', (width) => {
  it.each<[ScreenProps, string]>([
    [{}, 'Wallet'],
    [{ title: 'Your money' }, 'Your money'],
  ])('shows one title, the given one or that of the route', (props, title) => {
    setScreenWidth(width);
    open(props);
    expect(heading()).toBe(title);
    expect(screen.getByRole('main').textContent).toContain('€ 25.00');
  });

  it('uses a custom back handler', () => {
    setScreenWidth(width);
    const onBack = vi.fn();
    open({ onBack });
    fireEvent.click(screen.getByRole('button', { name: 'Back' }));
    expect(onBack).toHaveBeenCalledOnce();
  });

  it('shows an error with a retry button', () => {
    setScreenWidth(width);
    const onRetry = vi.fn();
    open({ failure: new Error('lost'), onRetry, isLoading: true });
    expect(screen.queryByText('€ 25.00')).toBeNull();
    fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
    expect(onRetry).toHaveBeenCalledOnce();
  });
});

it('shows a progress bar while loading', () => {
  open({ isLoading: true });
  expect(screen.getByRole('progressbar')).toBeTruthy();
  expect(screen.queryByText('€ 25.00')).toBeNull();
});

it('replaces the header on phones', () => {
  setScreenWidth(390);
  open({ header: <p>Olivia, admin</p> }, '/post/12');
  expect(screen.getByText('Olivia, admin')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
});
