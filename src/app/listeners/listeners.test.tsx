import { act, render, screen, waitFor } from '@testing-library/react';
import { MemoryRouter, useLocation } from 'react-router';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { AuthStore } from '@/stores/auth/AuthStore';
import { ToastStore } from '@/stores/ToastStore';
import { pathOfLink } from './DeepLinkListener';
import { CurrentTokenExpiryTimer } from './TokenExpiryTimer';

afterEach(() => {
  ToastStore.reset();
});

describe('pathOfLink', () => {
  it.each([
    ['https://app.mivelo.test/sharings/joined?tab=1', '/sharings/joined?tab=1'],
    ['mivelo://app/post/42?x=1#top', '/post/42?x=1#top'],
    [
      'https://app.mivelo.test/post/42?trk=inviter&amp;token_referrer=abc',
      '/invite?token_referrer=abc&postId=42',
    ],
    ['mivelo://app//evil.example/login', undefined],
    ['https://app.mivelo.test/\\evil.example', undefined],
    ['not an address', undefined],
    ['', undefined],
  ])('converts %s to %s', (link, path) => {
    expect(pathOfLink(link)).toBe(path);
  });
});

const DAY = 86_400_000;
const tokenFor = (ms: number) => `x.${btoa(JSON.stringify({ sub: '1', exp: (Date.now() + ms) / 1000 }))}.x`;

const CurrentPath = () => <output>{useLocation().pathname}</output>;

describe('TokenExpiryTimer', () => {
  function renderTimer(token: string) {
    AuthStore.set('token', token);
    AuthStore.set('status', 'SUCCESS');
    render(
      <MemoryRouter initialEntries={['/post/5']}>
        <CurrentTokenExpiryTimer />
        <CurrentPath />
      </MemoryRouter>,
    );
  }

  const currentState = () => [
    AuthStore.status,
    ToastStore.opacity === 1,
    screen.getByRole('status').textContent,
  ];
  const advance = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

  it.each([
    ['90 seconds', 90_000],
    ['40 days, more than the maximum of `setTimeout`,', 40 * DAY],
  ])('ends the session after %s, not earlier, and shows a message', async (_case, msLeft) => {
    vi.useFakeTimers();
    renderTimer(tokenFor(msLeft));
    await advance(msLeft - 1000);
    expect(currentState()).toEqual(['SUCCESS', false, '/post/5']);
    await advance(2000);
    vi.useRealTimers();
    await waitFor(() => expect(currentState()).toEqual(['ERROR', true, '/logout']));
  });

  it('ends the session soon after the device wakes up, if it has expired meanwhile', async () => {
    vi.useFakeTimers();
    renderTimer(tokenFor(DAY));
    await advance(60_000);
    vi.setSystemTime(Date.now() + 2 * DAY);
    await advance(61_000);
    vi.useRealTimers();
    await waitFor(() => expect(currentState()).toEqual(['ERROR', true, '/logout']));
  });

  it('only considers the latest token', async () => {
    vi.useFakeTimers();
    renderTimer(tokenFor(60_000));
    act(() => AuthStore.set('token', tokenFor(DAY)));
    await advance(120_000);
    act(() => AuthStore.set('token', ''));
    await advance(2 * DAY);
    expect(currentState()).toEqual(['SUCCESS', false, '/post/5']);
  });
});
